import {isInDoubt} from '#/api/errors';
import {toApiError} from '#/api/requests';
import type {UseEverywhereCard} from '#/api/types/useEverywhere';
import {call, put, type SagaGenerator} from '#/core/effects';
import {keepEqualParts} from '#/core/keepEqualParts';
import {whileTouching} from '#/core/upToDate';
import {changeAndLook} from '#/session/changeAndLook';
import {changeCard} from './actions';
import type {CardFaceType} from './card/UseEverywhereCardDisplay';
import {fetchDetails} from './dataSaga';
import {insist} from './requests';

/**
 * Freezes a card, or changes its PIN. Without an answer the card itself tells whether it was done, and
 * counts as `unclear` while nobody can tell.
 */
export function* alterCard(
  type: CardFaceType,
  change: Partial<UseEverywhereCard>,
  unclear: Partial<UseEverywhereCard>,
  ask: () => SagaGenerator<unknown>,
) {
  const isChanged = function* () {
    const card = (yield* call(fetchDetails))[`${type}Card`];
    return card !== null && keepEqualParts(card, {...card, ...change}) === card;
  };
  try {
    yield* whileTouching(['card'], () =>
      changeAndLook(`${type} ${JSON.stringify(change)}`, () => insist(ask), isChanged),
    );
  } catch (error) {
    if (isInDoubt(toApiError(error))) {
      yield* put(changeCard({type, change: unclear}));
    }
    throw error;
  }
  yield* put(changeCard({type, change}));
}
