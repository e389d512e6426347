import {submitCard} from '#/platform/CardField';
import {settings} from '#/platform/settings';
import {showServicePage} from '#/platform/showServicePage';

/** Why a card or a payment was refused. */
export interface CardPaymentError {
  /** "Canceled" if the user has closed their bank's page, "Unknown" if there was no response. */
  code: 'Canceled' | 'Failed' | 'Unknown';
  /** An explanation for developers. */
  message: string;
  /** The reason given by the card's bank, such as "insufficient_funds". */
  declineCode?: string;
  /** The service's own error code, such as "invalid_cvc". */
  stripeErrorCode?: string;
  /** The category of the error, such as "card_error". Missing if there was no response. */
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
        /** When the payment was created, in milliseconds. */
        created?: string;
      };
      error?: undefined;
    }
  | {paymentIntent?: undefined; error: CardPaymentError};

/** A payment, as the service returns it. */
interface PaymentIntent {
  /** Such as "requires_action". */
  status: string;
  clientSecret: string;
  created: string;
  /** The bank's page on which the user has to confirm the payment. */
  nextActionAddress?: string;
  error?: CardPaymentError;
}

const TIMEOUT_MS = 60_000;

/**
 * Card payments, including the confirmation by the card's bank. In a browser, the local back end
 * replaces the service. These functions never throw: errors are part of the result.
 */
export const cardPayments = {
  /** Whether the service is configured. If it isn't, no `CardField` may be rendered. */
  isAvailable: true,

  async start(): Promise<void> {},

  /** Submits the card in the `CardField` on screen. The back end needs the returned id. */
  createPaymentMethod: (): Promise<PaymentMethodResult> => submitCard(),

  /** Reads the state of a payment without involving the user. */
  async readPayment(clientSecret: string): Promise<NextActionResult> {
    try {
      return toResult(await readIntent(clientSecret));
    } catch (error) {
      return {error: {code: 'Unknown', message: String(error)}};
    }
  },

  /** Lets the user confirm the payment with their bank if necessary, and returns its state afterwards. */
  async handleNextAction(clientSecret: string): Promise<NextActionResult> {
    try {
      const {nextActionAddress} = await readIntent(clientSecret);
      if (nextActionAddress) {
        await showServicePage(nextActionAddress, {es: 'Tu banco', en: 'Your bank'});
      }
      const intent = await readIntent(clientSecret);
      return intent.nextActionAddress
        ? {error: {code: 'Canceled', message: 'The payment has been canceled'}}
        : toResult(intent);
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

function toResult({status, clientSecret, created, error}: PaymentIntent): NextActionResult {
  if (error) {
    return {error};
  }
  // The app uses the names of the phone packages: "RequiresCapture" for "requires_capture".
  const name = status.replace(/(?:^|_)(\w)/g, (_, letter) => letter.toUpperCase());
  return {paymentIntent: {status: name as PaymentIntentStatus, clientSecret, created}};
}
