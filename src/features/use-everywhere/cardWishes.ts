import {ApiError, isInDoubt} from '#/api/errors';
import {toApiError} from '#/api/requests';
import {call, delay, put, type SagaGenerator} from '#/core/effects';
import {keepEqualParts} from '#/core/keepEqualParts';
import {leftOpen, touched} from '#/core/upToDate';
import {duringSession} from '#/session/duringSession';
import {changeCard, type HeldCard} from './actions';
import {fetchDetails} from './dataSaga';
import {carryOut, type Form, insist, update} from './requests';

/** What somebody wants a card to be like. */
interface Wish {
  cardKey?: string;
  change: Partial<HeldCard>;
  ask: () => SagaGenerator<unknown>;
  /** What follows once it is so. */
  next?: (form: Form) => Generator;
}

/** When a request that the phone has given up on is usually carried out, and when at the latest. */
const ARRIVALS_MS = [15_000, 2 * 60_000];

/**
 * Makes the step that carries out wishes of one kind. The last one counts, so an earlier one may be
 * cancelled. But a request whose answer was lost, or not waited for, may be carried out after it: then
 * the last wish is asked for once more.
 */
export function createWishStep() {
  let lostAt = 0;

  function* askOnce({cardKey, change, ask}: Wish) {
    let isAnswered = false;
    try {
      yield* call(ask);
      isAnswered = true;
    } catch (error) {
      isAnswered = !isInDoubt(toApiError(error));
      throw error;
    } finally {
      lostAt = isAnswered ? lostAt : Date.now();
    }
    yield* put(changeCard({cardKey, change: {...change, isUnclear: false}}));
  }

  function* insistOn(wish: Wish) {
    try {
      yield* call(insist, () => askOnce(wish));
    } catch (error) {
      if (!isInDoubt(toApiError(error))) {
        yield* put(touched(['card']));
        throw error;
      }
      yield* put(changeCard({cardKey: wish.cardKey, change: {isUnclear: true}}));
      yield* put(leftOpen(['card']));
      yield* put(touched(['card']));
      throw new ApiError('Change in doubt', true, undefined, undefined, 'change_unclear');
    }
  }

  function* lookAgain(wish: Wish) {
    const {virtualCard, physicalCard} = yield* call(fetchDetails);
    const card = [virtualCard, physicalCard].find(card => card?.key === wish.cardKey);
    if (card && keepEqualParts(card, {...card, ...wish.change}) !== card) {
      yield* call(askOnce, wish);
    }
  }

  function* keep(wish: Wish) {
    yield* update(fetchDetails);
    for (const arrival of ARRIVALS_MS) {
      const pause = lostAt + arrival - Date.now();
      if (pause > 0) {
        yield* delay(pause);
        yield* update(() => lookAgain(wish));
      }
    }
  }

  return (request: {type: string}, wish: Wish) =>
    duringSession(function* () {
      const isFulfilled = yield* carryOut(request, function* (form) {
        yield* call(insistOn, wish);
        if (wish.next) {
          yield* call(wish.next, form);
        }
      });
      if (isFulfilled) {
        yield* call(keep, wish);
      }
    });
}

export type FulfilWish = ReturnType<typeof createWishStep>;
