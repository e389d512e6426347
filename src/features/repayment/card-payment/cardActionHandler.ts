import {call, delay, type SagaGenerator} from '#/core/effects';
import {translate} from '#/localisation/i18n';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import {handleStripeError} from './handleStripeError';

export const MAX_STRIPE_ACTION_ATTEMPTS = 3;

const READS = 3;
const PAUSE_MS = 1500;

/** Without a word from the bank the connection has failed, and the money may be gone all the same. */
const isUnclear = ({error}: NextActionResult) =>
  error !== undefined && error.code !== 'Canceled' && !error.declineCode;

/** How a payment stands, asked until the service answers. */
function* findOut(clientSecret: string): SagaGenerator<NextActionResult> {
  let result = yield* call(cardPayments.readPayment, clientSecret);
  for (let reads = 1; reads < READS && isUnclear(result); reads++) {
    yield* delay(PAUSE_MS);
    result = yield* call(cardPayments.readPayment, clientSecret);
  }
  return result;
}

/** What to tell of a payment that has not gone through, or nothing when it has. */
export function describeResult(result: NextActionResult): string | null {
  const {error, paymentIntent} = result;
  if (isUnclear(result)) {
    return translate('repayment_payment_processing');
  }
  switch (paymentIntent?.status) {
    case 'Succeeded':
      return null;
    // It may still go through: whoever pays again at once would pay twice.
    case 'Processing':
      return translate('repayment_payment_processing');
    default:
      return handleStripeError(error?.declineCode);
  }
}

/**
 * Lets the person do what the card's bank asks, as often as it asks, and tells what came of it: a
 * message, or nothing when the payment has gone through.
 */
export function* handleAction(clientSecret: string, attempt = 1): SagaGenerator<string | null> {
  if (attempt > MAX_STRIPE_ACTION_ATTEMPTS) {
    return handleStripeError();
  }
  const answer = yield* call(cardPayments.handleNextAction, clientSecret);
  const result = isUnclear(answer) ? yield* findOut(clientSecret) : answer;
  return result.paymentIntent?.status === 'RequiresAction'
    ? yield* handleAction(result.paymentIntent.clientSecret, attempt + 1)
    : describeResult(result);
}
