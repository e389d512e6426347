import {NoResponseError} from '#/api/errors';
import {call, type SagaGenerator} from '#/core/effects';
import {cardPayments} from '#/platform/cardPayments';
import type {Finding} from '../under-way/actions';
import {isHeld, isLetThrough} from './cardActionHandler';

/**
 * Whether a payment by card went through, or is held by its bank if that is enough. Fails when nobody
 * can tell.
 */
export function* isCharged(clientSecret: string, isHeldEnough = false): SagaGenerator<Finding> {
  if (!cardPayments.isAvailable) {
    // The question of a bank can't be put to the person, and so isn't answered.
    return undefined;
  }
  const result = yield* call(cardPayments.readPayment, clientSecret);
  if (result.error?.code === 'Unknown') {
    throw new NoResponseError();
  }
  return (isHeldEnough && isHeld(result)) || (isLetThrough(result) ?? 'waiting');
}
