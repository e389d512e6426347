import {type CSSProperties, useEffect, useEffectEvent, useRef, useState} from 'react';

export type BarcodeCameraProps = {
  isTorchOn: boolean;
  /** The picture is there. */
  onReady: (hasTorch: boolean) => void;
  /** There is no camera, or the app may not use it. On a phone, its settings can allow that. */
  onUnavailable: (isForSettings?: boolean) => void;
  /** Called for each barcode in the picture, again and again. */
  onRead: (code: string) => void;
};

const READ_PAUSE_MS = 150;

/** A code is as wide as the picture, whichever way the camera is held. */
const FULL_WIDTH: CSSProperties = {
  position: 'absolute',
  top: '50%',
  width: '100%',
  transform: 'translateY(-50%)',
};

/** Runs the camera until the signal. The user may only grant permission after the signal. */
async function startCamera(video: HTMLVideoElement, signal: AbortSignal) {
  const stream = await navigator.mediaDevices.getUserMedia({
    // The bars of a long code are thin.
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

/** The barcode reader is large, so it is only loaded when a camera opens. */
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

  const tellReady = useEffectEvent(onReady);
  const tellUnavailable = useEffectEvent(onUnavailable);
  const tellRead = useEffectEvent(onRead);
  useEffect(() => {
    const closing = new AbortController();
    const {signal} = closing;
    async function film(element: HTMLVideoElement) {
      try {
        const camera = await startCamera(element, signal);
        const hasTorch = 'torch' in (camera?.getCapabilities?.() ?? {});
        setTorch(hasTorch ? camera : undefined);
        tellReady(hasTorch);
        await readCodes(element, signal, code => tellRead(code));
      } catch {
        if (!signal.aborted) {
          tellUnavailable();
        }
      }
    }
    if (video.current) {
      film(video.current);
    }
    return () => closing.abort();
  }, []);

  useEffect(() => {
    const light = {torch: isTorchOn} as MediaTrackConstraintSet;
    torch?.applyConstraints({advanced: [light]});
  }, [isTorchOn, torch]);

  return <video muted playsInline ref={video} style={FULL_WIDTH} />;
}
