import {call, delay, type SagaGenerator} from '#/core/effects';
import {translate} from '#/localisation/i18n';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import {handleStripeError} from './handleStripeError';

const MAX_STRIPE_ACTION_ATTEMPTS = 3;

/** How long to wait before each look at a payment that can't be read. */
const READING_PAUSES_MS = [0, 2000, 5000];

export interface PaymentOutcome {
  /** Missing while nobody can tell: whoever pays again at once might pay twice. */
  isPaid?: boolean;
  /** What to tell of a payment that has not gone through, or not yet. */
  message: string;
  /** What the card-payment service said last. */
  result?: NextActionResult;
}

function describeResult({error, paymentIntent}: NextActionResult): PaymentOutcome {
  switch (error?.code ?? paymentIntent?.status) {
    case 'Succeeded':
      return {isPaid: true, message: ''};
    case 'Processing':
      return {message: translate('repayment_payment_processing')};
    case 'Unknown':
      return {message: translate('repayment_payment_unclear')};
    case 'Canceled':
    case 'RequiresAction':
      return {isPaid: false, message: translate('repayment_payment_unfinished')};
    default:
      return {isPaid: false, message: handleStripeError(error?.declineCode)};
  }
}

/** Asks how a payment stands, and asks the person nothing. */
export function* readOutcome(
  clientSecret: string,
  [pause = 0, ...laterPauses] = READING_PAUSES_MS,
): SagaGenerator<PaymentOutcome> {
  yield* delay(pause);
  const result = yield* call(cardPayments.readPayment, clientSecret);
  return result.error?.code === 'Unknown' && laterPauses.length > 0
    ? yield* readOutcome(clientSecret, laterPauses)
    : {...describeResult(result), result};
}

function* askBank(clientSecret: string): SagaGenerator<NextActionResult> {
  return yield* call(cardPayments.handleNextAction, clientSecret);
}

/** Lets the person do what the card's bank asks, as often as it asks, and tells what came of it. */
export function* handleAction(
  clientSecret: string,
  attempt = 1,
  ask: (clientSecret: string, attempt: number) => SagaGenerator<NextActionResult> = askBank,
): SagaGenerator<PaymentOutcome> {
  if (attempt > MAX_STRIPE_ACTION_ATTEMPTS) {
    return {isPaid: false, message: handleStripeError()};
  }
  const result = yield* ask(clientSecret, attempt);
  if (result.paymentIntent?.status === 'RequiresAction') {
    return yield* handleAction(result.paymentIntent.clientSecret, attempt + 1, ask);
  }
  // An error for which the bank gives no reason may be one of the connection.
  return result.error && !result.error.declineCode
    ? yield* readOutcome(clientSecret)
    : {...describeResult(result), result};
}
