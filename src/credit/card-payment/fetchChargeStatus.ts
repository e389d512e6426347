import {NoResponseError} from '#/api/errors';
import {call, type SagaGenerator} from '#/core/effects';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import type {FetchedStatus} from '../pending-operations/actions';
import {isAwaitingCapture, readIsPaid} from './cardActionHandler';

/**
 * How far the clocks of the phone and the card-payment service may differ. Two payments are always further
 * apart.
 */
const CLOCK_TOLERANCE_MS = 5000;

/**
 * Whether a payment was created before `createdAfter` (in milliseconds). If so, the user's new payment was not
 * made: for a day, the back end mistakes a second payment with the same card and amount for a retry, and
 * returns the first payment.
 */
export const isEarlierPayment = (
  result: NextActionResult | undefined,
  createdAfter: number,
): boolean => Number(result?.paymentIntent?.created) < createdAfter - CLOCK_TOLERANCE_MS;

/**
 * Fetches whether a card payment has succeeded. With `isAuthorizationEnough`, a payment also counts as
 * successful if the bank has only reserved the amount. Throws if the card-payment service can't be reached.
 */
export function* fetchChargeStatus(
  clientSecret: string,
  isAuthorizationEnough = false,
  createdAfter = 0,
): SagaGenerator<FetchedStatus> {
  if (!cardPayments.isAvailable) {
    // Without the card-payment service, the user can't have confirmed the payment with their bank.
    return undefined;
  }
  const result = yield* call(cardPayments.readPayment, clientSecret);
  if (result.error?.code === 'Unknown') {
    throw new NoResponseError();
  }
  const isPaid = (isAuthorizationEnough && isAwaitingCapture(result)) || readIsPaid(result);
  return isPaid ? !isEarlierPayment(result, createdAfter) : (isPaid ?? 'awaitingBank');
}
