import {submitCard} from '#/platform/CardField';
import {settings} from '#/platform/settings';
import {showServicePage} from '#/platform/showServicePage';

/** Why a card or a payment has failed. */
export interface CardPaymentError {
  /** "Canceled" if the user has closed their bank's page, "Unknown" if there was no response. */
  code: 'Canceled' | 'Failed' | 'Unknown';
  /** An explanation for developers. */
  message: string;
  /** The payment service's error code, such as "invalid_cvc". */
  stripeErrorCode?: string;
  /** The category of the error, such as "card_error". Missing if there was no response. */
  type?: string;
}

type PaymentIntentStatus =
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
        /** The time at which the payment was created, in milliseconds since 1970. */
        created?: string;
        /** Contains the reason if the card's bank has declined the payment, such as "insufficient_funds". */
        lastPaymentError?: {declineCode?: string} | null;
      };
      error?: undefined;
    }
  | {paymentIntent?: undefined; error: CardPaymentError};

/** A payment in the format of the payment service. */
interface PaymentIntent {
  /** The state of the payment, such as "requires_action". */
  status: string;
  clientSecret: string;
  created: string;
  /** The bank's page on which the user has to confirm the payment. */
  nextActionAddress?: string;
  lastPaymentError?: {declineCode?: string};
}

const TIMEOUT_MS = 60_000;

/**
 * Submits cards to the payment service, and lets users confirm payments with their bank. In a browser, the
 * sandbox replaces the service. These functions return errors instead of throwing them.
 */
export const cardPayments = {
  /** True if the payment service is configured. Otherwise, don't render a `CardField`. */
  isAvailable: true,

  async start(): Promise<void> {},

  /**
   * Submits the card details from the `CardField` of the current screen. The back end needs the returned id.
   */
  createPaymentMethod: (): Promise<PaymentMethodResult> => submitCard(),

  /** Fetches the state of a payment, without involving the user. */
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

function toResult({status, ...payment}: PaymentIntent): NextActionResult {
  // The payment service's packages for phones write "requires_capture" as "RequiresCapture", so do the same.
  const name = status.replace(/(?:^|_)(\w)/g, (_, letter) => letter.toUpperCase());
  return {paymentIntent: {...payment, status: name as PaymentIntentStatus}};
}
