import {call, delay, type SagaGenerator} from '#/core/effects';
import {translate} from '#/localisation/i18n';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import {handleStripeError} from './handleStripeError';

const MAX_STRIPE_ACTION_ATTEMPTS = 3;

/** How long to wait before each attempt to read a payment's status. */
const READING_PAUSES_MS = [0, 2000, 5000];

export interface PaymentOutcome {
  /** Missing while the outcome is unknown: users who pay again right away might pay twice. */
  isPaid?: boolean;
  /** What to say about a payment that has failed or isn't finished yet. */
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

/** Reads the status of a payment, without asking the user anything. */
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

/** Lets the user do what the card's bank asks for, as often as it asks, and returns the outcome. */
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
  // Without a decline code, the error may only mean that the connection was lost.
  return result.error && !result.error.declineCode
    ? yield* readOutcome(clientSecret)
    : {...describeResult(result), result};
}
