import {call, delay, type SagaGenerator} from '#/core/effects';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import {handleStripeError} from './handleStripeError';

const MAX_STRIPE_ACTION_ATTEMPTS = 3;

/** How long to wait before each attempt to read a payment's status. */
const READING_PAUSES_MS = [0, 2000, 5000];

export interface PaymentOutcome {
  /** Whether the payment has succeeded. Undefined while it may still succeed. */
  isPaid?: boolean;
  /** Explains to the user why the payment has failed. Otherwise empty. */
  message: string;
  /** The latest response of the card-payment service. */
  result?: NextActionResult;
}

/** Whether the payment is authorised but not captured: the bank has only reserved the amount. */
export const isAwaitingCapture = (result?: NextActionResult): boolean =>
  result?.paymentIntent?.status === 'RequiresCapture';

/**
 * Whether the payment has succeeded. Undefined while it is pending: the bank waits for the user's
 * confirmation, has only reserved the amount, or is still processing the payment.
 */
export function readIsPaid({paymentIntent}: NextActionResult): boolean | undefined {
  switch (paymentIntent?.status) {
    case 'Succeeded':
      return true;
    case 'Canceled':
    case 'RequiresPaymentMethod':
      return false;
  }
}

/** Returns the reason that the card's bank has given for declining a payment, such as "insufficient_funds". */
export const getDeclineCode = (result: NextActionResult): string | undefined =>
  result.paymentIntent?.lastPaymentError?.declineCode;

function describeResult(result: NextActionResult): PaymentOutcome {
  const isPaid = readIsPaid(result);
  const message = isPaid === false ? handleStripeError(getDeclineCode(result)) : '';
  return {isPaid, message, result};
}

/** Reads the status of a payment, without opening the bank's confirmation. */
export function* readOutcome(
  clientSecret: string,
  [pause = 0, ...laterPauses] = READING_PAUSES_MS,
): SagaGenerator<PaymentOutcome> {
  yield* delay(pause);
  const result = yield* call(cardPayments.readPayment, clientSecret);
  return result.error?.code === 'Unknown' && laterPauses.length > 0
    ? yield* readOutcome(clientSecret, laterPauses)
    : describeResult(result);
}

function* openBankConfirmation(clientSecret: string): SagaGenerator<NextActionResult> {
  return yield* call(cardPayments.handleNextAction, clientSecret);
}

/**
 * Lets the user confirm a payment with their bank, and returns the payment's outcome. Some banks require
 * several confirmations.
 */
export function* handleAction(
  clientSecret: string,
  attempt = 1,
  confirm: (
    clientSecret: string,
    attempt: number,
  ) => SagaGenerator<NextActionResult> = openBankConfirmation,
): SagaGenerator<PaymentOutcome> {
  if (attempt > MAX_STRIPE_ACTION_ATTEMPTS) {
    return {message: ''};
  }
  const result = yield* confirm(clientSecret, attempt);
  if (result.paymentIntent?.status === 'RequiresAction') {
    return yield* handleAction(result.paymentIntent.clientSecret, attempt + 1, confirm);
  }
  if (!result.error) {
    return describeResult(result);
  }
  // Read the payment, because the error may only mean that the connection was lost. On iOS, it also lacks the
  // bank's reason.
  return yield* readOutcome(clientSecret);
}
