import {NoResponseError} from '#/api/errors';
import {all, call, type SagaGenerator} from '#/core/effects';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import type {FetchedStatus, OperationAttempt} from '../pending-operations/operations';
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

/** Reads the status of one attempt's card payment. See `fetchChargeStatus`. */
function* readCharge(
  {clientSecret, wasUnpaid}: OperationAttempt,
  isAuthorizationEnough: boolean,
  createdAfter: number,
): SagaGenerator<FetchedStatus> {
  if (!clientSecret) {
    return 'notFound';
  }
  const result = yield* call(cardPayments.readPayment, clientSecret);
  if (result.error?.code === 'Unknown') {
    throw new NoResponseError();
  }
  const isPaid = (isAuthorizationEnough && isAwaitingCapture(result)) || readIsPaid(result);
  if (isPaid === undefined) {
    return 'awaitingBank';
  }
  return isPaid && (wasUnpaid || !isEarlierPayment(result, createdAfter)) ? 'succeeded' : 'failed';
}

const STATUSES_BY_PRECEDENCE = ['succeeded', 'awaitingBank', 'notFound', 'failed'] as const;

/**
 * Fetches whether the card payment of one of the attempts has succeeded. Returns `failed` only if all of them have
 * failed, and `notFound` if the payment of an attempt isn't known. With `isAuthorizationEnough`, a payment also
 * counts as successful if the bank has only reserved the amount. Throws if the card-payment service can't be
 * reached.
 */
export function* fetchChargeStatus(
  attempts: OperationAttempt[],
  isAuthorizationEnough = false,
  createdAfter = 0,
): SagaGenerator<FetchedStatus> {
  const statuses = yield* all(
    attempts.map(attempt => call(readCharge, attempt, isAuthorizationEnough, createdAfter)),
  );
  return STATUSES_BY_PRECEDENCE.find(status => statuses.includes(status)) ?? 'notFound';
}
