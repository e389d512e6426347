import {ApiError, isInDoubt} from '#/api/errors';
import {toApiError} from '#/api/requests';
import type {UseEverywhereCard} from '#/api/types/useEverywhere';
import {call, delay, put, type SagaGenerator} from '#/core/effects';
import {keepEqualParts} from '#/core/keepEqualParts';
import {whileTouching} from '#/core/upToDate';
import {changeCard, setCardUnclear} from './actions';
import type {CardFaceType} from './card/UseEverywhereCardDisplay';
import {fetchDetails} from './dataSaga';
import {insist, update} from './requests';

/** What somebody wants a card to be like. */
export interface Wish {
  type: CardFaceType;
  change: Partial<UseEverywhereCard>;
  ask: () => SagaGenerator<unknown>;
}

/** When a request that the phone has given up on is usually carried out, and when at the latest. */
const ARRIVALS_MS = [15_000, 2 * 60_000];

/**
 * Makes the steps that carry out wishes of one kind. Only the last one counts, so each may cancel the
 * one before. But a request that was given up on may still be carried out, after the last one: whoever
 * has fulfilled a wish keeps to it, and asks once more if it was undone.
 */
export function createWishSteps() {
  let lostAt = 0;

  function* askOnce({type, change, ask}: Wish) {
    const lostBefore = lostAt;
    // It counts as lost until it is answered.
    lostAt = Date.now();
    yield* call(ask);
    lostAt = lostBefore;
    yield* put(changeCard({type, change}));
  }

  function* fulfil(wish: Wish): SagaGenerator<void> {
    try {
      yield* whileTouching(['card'], () => call(insist, () => askOnce(wish)));
    } catch (error) {
      const failure = toApiError(error);
      if (isInDoubt(failure)) {
        yield* put(setCardUnclear(wish.type));
      }
      throw failure.response
        ? failure
        : new ApiError('Change in doubt', true, undefined, undefined, 'change_unclear');
    }
  }

  function* lookAgain(wish: Wish) {
    const card = (yield* call(fetchDetails))[`${wish.type}Card`];
    if (card && keepEqualParts(card, {...card, ...wish.change}) !== card) {
      yield* call(askOnce, wish);
    }
  }

  function* keepTo(wish: Wish): SagaGenerator<void> {
    for (const arrival of ARRIVALS_MS) {
      const pause = lostAt + arrival - Date.now();
      if (pause > 0) {
        yield* delay(pause);
        yield* update(() => lookAgain(wish));
      }
    }
  }

  return {fulfil, keepTo};
}

export type WishSteps = ReturnType<typeof createWishSteps>;
