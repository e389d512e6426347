import {handInCard} from '#/platform/CardField';
import {hardwareBackButton} from '#/platform/hardwareBackButton';
import {settings} from '#/platform/settings';

/** Why a card or a payment was refused. */
export interface CardPaymentError {
  /** "Canceled" when the person has closed the page of their bank, "Unknown" without an answer. */
  code: 'Canceled' | 'Failed' | 'Unknown';
  message: string;
  /** The reason that the card's bank gives: "insufficient_funds", for example. */
  declineCode?: string;
}

export type PaymentIntentStatus =
  | 'Succeeded'
  | 'RequiresPaymentMethod'
  | 'RequiresConfirmation'
  | 'Canceled'
  | 'Processing'
  | 'RequiresAction'
  | 'RequiresCapture'
  | 'Unknown';

export type PaymentMethodResult =
  | {paymentMethod: {id: string}; error?: undefined}
  | {paymentMethod?: undefined; error: CardPaymentError};

export type NextActionResult =
  | {paymentIntent: {status: PaymentIntentStatus; clientSecret: string}; error?: undefined}
  | {paymentIntent?: undefined; error: CardPaymentError};

/** How a payment stands, as the service says it. */
interface PaymentIntent {
  /** "requires_action", for example. */
  status: string;
  clientSecret: string;
  /** The page on which the card's bank asks the person. */
  nextActionAddress?: string;
  error?: CardPaymentError;
}

const TIMEOUT_MS = 60_000;

const STYLE = `
.bank {width: min(360px, calc(100vw - 32px)); height: min(448px, calc(100vh - 32px)); padding: 0;
  box-sizing: border-box; border: 0; border-radius: 16px; overflow: hidden}
.bank::backdrop {background: rgba(0, 0, 0, 0.45)}
.bank iframe {width: 100%; height: 100%; border: 0}
.bank button {position: absolute; top: 4px; right: 4px; width: 44px; height: 44px; border: 0;
  background: none; font: 24px/44px sans-serif; color: #444444; cursor: pointer}
`;

/**
 * Payments by card, with the check of the card's bank. The local back end plays the service for a
 * browser. None of these functions fails: what went wrong stands in the answer.
 */
export const cardPayments = {
  async start(): Promise<void> {},

  /** Hands in the card of the `CardField` on screen. The back end takes the id that it gets. */
  createPaymentMethod: (): Promise<PaymentMethodResult> => handInCard(),

  /** Tells how a payment stands, and asks the person nothing. */
  async readPayment(clientSecret: string): Promise<NextActionResult> {
    try {
      return resultOf(await readIntent(clientSecret));
    } catch (error) {
      return {error: {code: 'Unknown', message: String(error)}};
    }
  },

  /** Lets the person do what a payment still waits for, if anything, and tells how it stands then. */
  async handleNextAction(clientSecret: string): Promise<NextActionResult> {
    try {
      const {nextActionAddress} = await readIntent(clientSecret);
      if (nextActionAddress) {
        await showBankPage(nextActionAddress);
      }
      return resultOf(await readIntent(clientSecret));
    } catch (error) {
      return {error: {code: 'Unknown', message: String(error)}};
    }
  },
};

async function readIntent(clientSecret: string): Promise<PaymentIntent> {
  const path = `card-processor/payment-intents/${encodeURIComponent(clientSecret)}`;
  const signal = AbortSignal.timeout(TIMEOUT_MS);
  const response = await fetch(`${settings.backEndAddress}${path}`, {signal});
  if (!response.ok) {
    throw new Error(`The payment can't be read: ${response.status}`);
  }
  return response.json();
}

function resultOf({status, clientSecret, nextActionAddress, error}: PaymentIntent) {
  if (error) {
    return {error};
  }
  if (nextActionAddress) {
    return {error: {code: 'Canceled', message: 'The payment has been canceled'} as const};
  }
  // "requires_capture" is "RequiresCapture" to the app.
  const name = status.replace(/(?:^|_)(\w)/g, (_, letter) => letter.toUpperCase());
  return {paymentIntent: {status: name as PaymentIntentStatus, clientSecret}};
}

/** Ends when the page says that it is done with, or the person closes it. */
function showBankPage(address: string): Promise<void> {
  return new Promise(resolve => {
    const isEnglish = document.documentElement.lang === 'en';
    const dialog = document.createElement('dialog');
    dialog.className = 'bank';
    dialog.ariaLabel = isEnglish ? 'Your bank' : 'Tu banco';
    const style = document.createElement('style');
    style.textContent = STYLE;
    const page = document.createElement('iframe');
    page.src = address;
    page.title = dialog.ariaLabel;
    const button = document.createElement('button');
    button.textContent = '×';
    button.ariaLabel = isEnglish ? 'Close' : 'Cerrar';

    const close = () => {
      stopListening();
      window.removeEventListener('message', onMessage);
      dialog.remove();
      resolve();
      return true;
    };
    const onMessage = ({source}: MessageEvent) => source === page.contentWindow && close();
    const stopListening = hardwareBackButton.subscribe(close);
    window.addEventListener('message', onMessage);
    button.onclick = close;
    dialog.oncancel = close;
    dialog.append(style, page, button);
    document.body.append(dialog);
    dialog.showModal();
  });
}
