import {handInCard} from '#/platform/CardField';
import {settings} from '#/platform/settings';
import {showServicePage} from '#/platform/showServicePage';

/** Why a card or a payment was refused. */
export interface CardPaymentError {
  /** "Canceled" when the person has closed the page of their bank, "Unknown" without an answer. */
  code: 'Canceled' | 'Failed' | 'Unknown';
  /** In the service's words, which are for developers. */
  message: string;
  /** The reason given by the card's bank: "insufficient_funds", for example. */
  declineCode?: string;
  /** What the service found wrong: "invalid_cvc", for example. */
  stripeErrorCode?: string;
  /** "card_error", for example. Missing if the service gave no answer. */
  type?: string;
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
  | {
      paymentIntent: {
        status: PaymentIntentStatus;
        clientSecret: string;
        /** When the payment was made, in milliseconds. */
        created?: string;
      };
      error?: undefined;
    }
  | {paymentIntent?: undefined; error: CardPaymentError};

/** The state of a payment, as the service reports it. */
interface PaymentIntent {
  /** "requires_action", for example. */
  status: string;
  clientSecret: string;
  created: string;
  /** The page on which the card's bank asks the person. */
  nextActionAddress?: string;
  error?: CardPaymentError;
}

const TIMEOUT_MS = 60_000;

/**
 * Card payments, including the confirmation by the card's bank. In a browser, the local back end
 * stands in for the service. These functions never throw: errors are part of the result.
 */
export const cardPayments = {
  /** Whether this installation has card payments at all. Without them, no `CardField` may be shown. */
  isAvailable: true,

  async start(): Promise<void> {},

  /** Submits the card in the `CardField` on screen. The resulting id is for the back end. */
  createPaymentMethod: (): Promise<PaymentMethodResult> => handInCard(),

  /** Reads the state of a payment, without asking the user anything. */
  async readPayment(clientSecret: string): Promise<NextActionResult> {
    try {
      return resultOf(await readIntent(clientSecret));
    } catch (error) {
      return {error: {code: 'Unknown', message: String(error)}};
    }
  },

  /** Lets the user do whatever the payment still needs, and returns its state afterwards. */
  async handleNextAction(clientSecret: string): Promise<NextActionResult> {
    try {
      const {nextActionAddress} = await readIntent(clientSecret);
      if (nextActionAddress) {
        await showServicePage(nextActionAddress, {es: 'Tu banco', en: 'Your bank'});
      }
      const intent = await readIntent(clientSecret);
      return intent.nextActionAddress
        ? {error: {code: 'Canceled', message: 'The payment has been canceled'}}
        : resultOf(intent);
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

function resultOf({status, clientSecret, created, error}: PaymentIntent): NextActionResult {
  if (error) {
    return {error};
  }
  // "requires_capture" is "RequiresCapture" to the app.
  const name = status.replace(/(?:^|_)(\w)/g, (_, letter) => letter.toUpperCase());
  return {paymentIntent: {status: name as PaymentIntentStatus, clientSecret, created}};
}
