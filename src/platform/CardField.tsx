import {useEffect, useEffectEvent, useRef} from 'react';
import type {PaymentMethodResult} from '#/platform/cardPayments';
import {settings} from '#/platform/settings';

export type CardFieldProps = {
  /** The label for screen readers. */
  label: string;
  /** Called whenever the card's details become complete or incomplete. */
  onChange: (isComplete: boolean) => void;
};

const ADDRESS = `${settings.backEndAddress}card-processor/card-form`;

let frameOnScreen: HTMLIFrameElement | null = null;

/**
 * The card's number, expiry date and security code. The field is a page of the payment service, so
 * the app never sees them. `cardPayments.createPaymentMethod` submits the card.
 */
export function CardField({label, onChange}: CardFieldProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const listen = useEffectEvent(({source, data}: MessageEvent) => {
    if (source === frame.current?.contentWindow) {
      onChange(data.isComplete);
    }
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => listen(event);
    const ownFrame = frame.current;
    frameOnScreen = ownFrame;
    window.addEventListener('message', listener);
    return () => {
      // The field of the next screen may already have replaced this one.
      frameOnScreen = frameOnScreen === ownFrame ? null : frameOnScreen;
      window.removeEventListener('message', listener);
    };
  }, []);
  return (
    <iframe
      ref={frame}
      src={ADDRESS}
      style={{width: '100%', height: 176, border: 0}}
      title={label}
    />
  );
}

/** Submits the card in the field on screen. */
export function submitCard(): Promise<PaymentMethodResult> {
  return new Promise(resolve => {
    const {port1, port2} = new MessageChannel();
    port1.onmessage = ({data}) => resolve(data);
    if (frameOnScreen?.contentWindow) {
      frameOnScreen.contentWindow.postMessage('hand in', new URL(ADDRESS).origin, [port2]);
    } else {
      resolve({error: {code: 'Failed', message: 'There is no card field on screen'}});
    }
  });
}
