import {type CSSProperties, useEffect, useEffectEvent, useRef, useState} from 'react';

export type BarcodeCameraProps = {
  isTorchOn: boolean;
  /** Called when the camera's picture appears. */
  onReady: (hasTorch: boolean) => void;
  /**
   * Called if there is no camera, or if the app has no permission to use it. `canBeAllowed` is true if the
   * user can grant the permission in the phone's settings.
   */
  onUnavailable: (canBeAllowed?: boolean) => void;
  /** Called repeatedly while the camera sees a barcode. */
  onRead: (code: string) => void;
};

const READ_PAUSE_MS = 150;

/** Makes the video as wide as its container, because a barcode may extend over the whole picture. */
const FULL_WIDTH: CSSProperties = {
  position: 'absolute',
  top: '50%',
  width: '100%',
  transform: 'translateY(-50%)',
};

/**
 * Starts the camera, and stops it when the signal aborts. If the user only grants permission after that, the
 * camera stops at once.
 */
async function startCamera(video: HTMLVideoElement, signal: AbortSignal) {
  const stream = await navigator.mediaDevices.getUserMedia({
    // Request a high resolution, because the bars of a long code are thin.
    video: {facingMode: 'environment', width: {ideal: 1920}},
  });
  const [track] = stream.getVideoTracks();
  if (signal.aborted) {
    track?.stop();
  }
  signal.throwIfAborted();
  signal.addEventListener('abort', () => track?.stop());
  video.srcObject = stream;
  await video.play();
  return track;
}

/**
 * Reads barcodes from the video until the signal aborts. Loads the barcode reader only now, because it is
 * large.
 */
async function readCodes(
  video: HTMLVideoElement,
  signal: AbortSignal,
  onRead: (code: string) => void,
) {
  const {prepareZXingModule, readBarcodes} = await import('zxing-wasm/reader');
  const locateFile = () => require('zxing-wasm/reader/zxing_reader.wasm');
  prepareZXingModule({overrides: {locateFile}});
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', {willReadFrequently: true});
  while (context && !signal.aborted) {
    canvas.width = video.videoWidth;
    canvas.height = video.videoHeight;
    context.drawImage(video, 0, 0);
    const codes = await readBarcodes(context.getImageData(0, 0, canvas.width, canvas.height));
    for (const {text} of codes) {
      onRead(text);
    }
    await new Promise(resolve => setTimeout(resolve, READ_PAUSE_MS));
  }
}

/** Shows the camera's picture and reads the barcodes in it. */
export function BarcodeCamera({isTorchOn, onReady, onUnavailable, onRead}: BarcodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [torch, setTorch] = useState<MediaStreamTrack>();

  const handleReady = useEffectEvent(onReady);
  const handleUnavailable = useEffectEvent(onUnavailable);
  const handleRead = useEffectEvent(onRead);
  useEffect(() => {
    const controller = new AbortController();
    const {signal} = controller;
    async function runCamera(element: HTMLVideoElement) {
      try {
        const camera = await startCamera(element, signal);
        const hasTorch = 'torch' in (camera?.getCapabilities?.() ?? {});
        setTorch(hasTorch ? camera : undefined);
        handleReady(hasTorch);
        await readCodes(element, signal, code => handleRead(code));
      } catch {
        if (!signal.aborted) {
          handleUnavailable();
        }
      }
    }
    if (video.current) {
      runCamera(video.current);
    }
    return () => controller.abort();
  }, []);

  useEffect(() => {
    const light = {torch: isTorchOn} as MediaTrackConstraintSet;
    torch?.applyConstraints({advanced: [light]});
  }, [isTorchOn, torch]);

  return <video muted playsInline ref={video} style={FULL_WIDTH} />;
}
