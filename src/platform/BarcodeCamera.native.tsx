import {type BarcodeType, CameraView, useCameraPermissions} from 'expo-camera';
import {useEffect, useEffectEvent} from 'react';
import type {BarcodeCameraProps} from './BarcodeCamera';

const BARCODE_TYPES: BarcodeType[] = [
  'aztec',
  'codabar',
  'code128',
  'code39',
  'code93',
  'datamatrix',
  'ean13',
  'ean8',
  'itf14',
  'pdf417',
  'qr',
  'upc_a',
  'upc_e',
];

export function BarcodeCamera({isTorchOn, onReady, onUnavailable, onRead}: BarcodeCameraProps) {
  const [permission] = useCameraPermissions({request: true});
  const isRefused = permission?.granted === false;
  const tellRefusal = useEffectEvent(onUnavailable);
  useEffect(() => {
    if (isRefused) {
      tellRefusal(true);
    }
  }, [isRefused]);

  return permission?.granted ? (
    <CameraView
      barcodeScannerSettings={{barcodeTypes: BARCODE_TYPES}}
      enableTorch={isTorchOn}
      onBarcodeScanned={({data}) => onRead(data)}
      onCameraReady={() => onReady(true)}
      onMountError={() => onUnavailable()}
      style={{flex: 1}}
    />
  ) : null;
}
