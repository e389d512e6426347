import {call, type SagaGenerator} from '#/core/effects';
import {translate} from '#/localisation/i18n';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import {handleStripeError} from './handleStripeError';

export const MAX_STRIPE_ACTION_ATTEMPTS = 3;

/** What to tell of a payment that has not gone through, or nothing when it has. */
export function describeResult({error, paymentIntent}: NextActionResult): string | null {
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
  const result = yield* call(cardPayments.handleNextAction, clientSecret);
  return result.paymentIntent?.status === 'RequiresAction'
    ? yield* handleAction(result.paymentIntent.clientSecret, attempt + 1)
    : describeResult(result);
}
