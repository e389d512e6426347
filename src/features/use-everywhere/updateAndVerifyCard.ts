import type {UseEverywhereCard} from '#/api/types/useEverywhere';
import {invalidateAfter} from '#/core/cachedRecords';
import {call, put, type SagaGenerator, wrapInTask} from '#/core/effects';
import {keepEqualParts} from '#/core/keepEqualParts';
import {changeAndVerify} from '#/session/changeAndVerify';
import {changeCard} from './actions';
import type {CardFaceType} from './card/UseEverywhereCardDisplay';
import {fetchDetails} from './dataSaga';
import {retryIfUnconfirmed} from './requests';

/**
 * Freezes a card, or changes its PIN. Without an answer the card itself tells whether it was done. If
 * it can't be looked at either, it is shown as `unclear`.
 */
export function* updateAndVerifyCard(
  type: CardFaceType,
  change: Partial<UseEverywhereCard>,
  unclear: Partial<UseEverywhereCard>,
  ask: () => SagaGenerator<unknown>,
) {
  const isChanged = wrapInTask(function* () {
    let card: UseEverywhereCard | null | undefined;
    try {
      card = (yield* call(fetchDetails))[`${type}Card`];
      return card !== null && keepEqualParts(card, {...card, ...change}) === card;
    } finally {
      if (card === undefined) {
        yield* put(changeCard({type, change: unclear}));
      }
    }
  });
  yield* invalidateAfter(['card'], () =>
    changeAndVerify(`${type} ${JSON.stringify(change)}`, () => retryIfUnconfirmed(ask), isChanged),
  );
  yield* put(changeCard({type, change}));
}
