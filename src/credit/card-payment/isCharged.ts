import {NoResponseError} from '#/api/errors';
import {call, type SagaGenerator} from '#/core/effects';
import {cardPayments} from '#/platform/cardPayments';

/**
 * Whether a payment by card went through. `undefined` while the bank waits for the person, who may
 * still say yes to it. Fails when nobody can tell.
 */
export function* isCharged(clientSecret: string): SagaGenerator<boolean | undefined> {
  const {error, paymentIntent} = yield* call(cardPayments.readPayment, clientSecret);
  switch (error?.code ?? paymentIntent?.status) {
    case 'Succeeded':
    // The bank holds the money until the biller receives it.
    case 'RequiresCapture':
      return true;
    case 'Canceled':
    case 'RequiresAction':
      return undefined;
    case 'Processing':
    case 'Unknown':
      throw new NoResponseError();
    default:
      return false;
  }
}
