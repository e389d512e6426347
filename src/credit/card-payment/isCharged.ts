import {NoResponseError} from '#/api/errors';
import {call, type SagaGenerator} from '#/core/effects';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import type {FetchedStatus} from '../pending-operations/actions';
import {isAwaitingCapture, isLetThrough} from './cardActionHandler';

/** Nobody pays again within this time, and no two clocks differ by more. */
const SHORTEST_PAUSE_MS = 5000;

/**
 * Whether a payment was made before the one that was asked for counts. The back end takes one for another
 * with the same amount and card, for a day, and answers with that one's client secret.
 */
export const isEarlier = (result: NextActionResult | undefined, countsFrom: number): boolean =>
  Number(result?.paymentIntent?.created) < countsFrom - SHORTEST_PAUSE_MS;

/**
 * Whether a payment by card went through, or is held by its bank if that is enough. Fails when nobody
 * can tell.
 */
export function* isCharged(
  clientSecret: string,
  isHeldEnough = false,
  countsFrom = 0,
): SagaGenerator<FetchedStatus> {
  if (!cardPayments.isAvailable) {
    // The question of a bank can't be put to the person, and so isn't answered.
    return undefined;
  }
  const result = yield* call(cardPayments.readPayment, clientSecret);
  if (result.error?.code === 'Unknown') {
    throw new NoResponseError();
  }
  const isPaid = (isHeldEnough && isAwaitingCapture(result)) || isLetThrough(result);
  return isPaid ? !isEarlier(result, countsFrom) : (isPaid ?? 'waiting');
}
