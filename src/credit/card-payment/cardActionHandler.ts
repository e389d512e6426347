import {call, delay, type SagaGenerator} from '#/core/effects';
import {translate} from '#/localisation/i18n';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import {handleStripeError} from './handleStripeError';

const MAX_STRIPE_ACTION_ATTEMPTS = 3;

/** How long to wait before each attempt to read a payment's status. */
const READING_PAUSES_MS = [0, 2000, 5000];

export interface PaymentOutcome {
  /** Missing while the bank may still let it through: whoever pays again might pay twice. */
  isPaid?: boolean;
  /** Why it has failed. */
  message: string;
  /** What the card-payment service said last. */
  result?: NextActionResult;
}

/** The bank keeps the money apart until somebody asks for it. */
export const isAwaitingCapture = (result?: NextActionResult): boolean =>
  result?.paymentIntent?.status === 'RequiresCapture';

/** `undefined` while the bank waits for the person, holds the money, or is still busy with it. */
export function isLetThrough({error, paymentIntent}: NextActionResult): boolean | undefined {
  if (error) {
    return error.code === 'Failed' ? false : undefined;
  }
  switch (paymentIntent.status) {
    case 'Succeeded':
      return true;
    case 'Canceled':
    case 'RequiresPaymentMethod':
      return false;
  }
}

function describeResult(result: NextActionResult): PaymentOutcome {
  const isPaid = isLetThrough(result);
  const message = isPaid === false ? handleStripeError(result.error?.declineCode) : '';
  return {isPaid, message, result};
}

/** Reads the status of a payment, without asking the user anything. */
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

function* askBank(clientSecret: string): SagaGenerator<NextActionResult> {
  return yield* call(cardPayments.handleNextAction, clientSecret);
}

/** Lets the user do what the card's bank asks for, as often as it asks, and returns the outcome. */
export function* handleAction(
  clientSecret: string,
  attempt = 1,
  ask: (clientSecret: string, attempt: number) => SagaGenerator<NextActionResult> = askBank,
): SagaGenerator<PaymentOutcome> {
  if (attempt > MAX_STRIPE_ACTION_ATTEMPTS) {
    return {message: ''};
  }
  const result = yield* ask(clientSecret, attempt);
  if (result.paymentIntent?.status === 'RequiresAction') {
    return yield* handleAction(result.paymentIntent.clientSecret, attempt + 1, ask);
  }
  const {error} = result;
  if (!error || (error.code === 'Failed' && error.declineCode)) {
    return describeResult(result);
  }
  // Unless the bank gives its reason, the error may only mean that the connection was lost.
  const outcome = yield* readOutcome(clientSecret);
  return error.code === 'Canceled' && outcome.isPaid === false
    ? {...outcome, message: translate('card_payment_unfinished')}
    : outcome;
}
