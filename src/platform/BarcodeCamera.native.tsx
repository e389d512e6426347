import {type BarcodeType, CameraView} from 'expo-camera';
import {useEffect, useEffectEvent, useState} from 'react';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {requestCamera} from '#/platform/requestCamera';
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

/**
 * Magnifies the picture about twice, so that the barcode of a bill fills it from a distance of 20 cm. Many iPhones
 * can't focus on anything closer.
 */
const ZOOM = devicePlatformIs('ios') ? 0.15 : 0;

export function BarcodeCamera({isTorchOn, onReady, onUnavailable, onRead}: BarcodeCameraProps) {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  const isDenied = isAllowed === false;
  const handleDenial = useEffectEvent(() => onUnavailable(true));
  useEffect(() => {
    requestCamera().then(setIsAllowed, () => setIsAllowed(false));
  }, []);
  useEffect(() => {
    if (isDenied) {
      handleDenial();
    }
  }, [isDenied]);

  return isAllowed ? (
    <CameraView
      barcodeScannerSettings={{barcodeTypes: BARCODE_TYPES}}
      enableTorch={isTorchOn}
      onBarcodeScanned={({data}) => onRead(data)}
      onCameraReady={() => onReady(true)}
      onMountError={() => onUnavailable()}
      style={{flex: 1}}
      zoom={ZOOM}
    />
  ) : null;
}
