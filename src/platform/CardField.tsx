import {useEffect, useEffectEvent, useRef} from 'react';
import type {PaymentMethodResult} from '#/platform/cardPayments';
import {settings} from '#/platform/settings';

export type CardFieldProps = {
  /** The name of the field for screen readers. */
  label: string;
  /** Ignores the user's input, for example while the card is being sent. */
  isLocked: boolean;
  /** Called whenever the card's details become complete or incomplete. */
  onChange: (isComplete: boolean) => void;
};

const CARD_FORM_ADDRESS = `${settings.backEndAddress}card-processor/card-form`;

let frameOnScreen: HTMLIFrameElement | null = null;

/**
 * A field for the number, the expiry date and the security code of a card. It is a page of the payment
 * service, so the app never has access to these details. `cardPayments.createPaymentMethod` submits them.
 */
export function CardField({label, isLocked, onChange}: CardFieldProps) {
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
      // The next screen may already have set `frameOnScreen` to its own field.
      frameOnScreen = frameOnScreen === ownFrame ? null : frameOnScreen;
      window.removeEventListener('message', listener);
    };
  }, []);
  return (
    <iframe
      inert={isLocked}
      ref={frame}
      src={CARD_FORM_ADDRESS}
      style={{width: '100%', height: 176, border: 0}}
      title={label}
    />
  );
}

/** Submits the card details from the `CardField` of the current screen. */
export function submitCard(): Promise<PaymentMethodResult> {
  return new Promise(resolve => {
    const {port1, port2} = new MessageChannel();
    port1.onmessage = ({data}) => resolve(data);
    if (frameOnScreen?.contentWindow) {
      frameOnScreen.contentWindow.postMessage('hand in', new URL(CARD_FORM_ADDRESS).origin, [
        port2,
      ]);
    } else {
      resolve({error: {code: 'Failed', message: 'There is no card field on screen'}});
    }
  });
}
