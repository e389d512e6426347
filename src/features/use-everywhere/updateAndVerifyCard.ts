import type {UseEverywhereCard} from '#/api/types/useEverywhere';
import {call, put, type SagaGenerator, wrapInTask} from '#/core/effects';
import {reuseUnchangedParts} from '#/core/reuseUnchangedParts';
import {saveChange} from '#/session/saveChange';
import {changeCard} from './actions';
import type {CardFaceType} from './card/UseEverywhereCardDisplay';
import {fetchDetails} from './dataSaga';

/**
 * Locks or unlocks a card, or changes its PIN. If the outcome is unknown, checks it in the card details. If
 * these can't be fetched either, applies `fallback` to the cached card.
 */
export function* updateAndVerifyCard(
  type: CardFaceType,
  change: Partial<UseEverywhereCard>,
  fallback: Partial<UseEverywhereCard>,
  send: () => SagaGenerator<unknown>,
) {
  const isSaved = wrapInTask(function* () {
    let card: UseEverywhereCard | null | undefined;
    try {
      card = (yield* call(fetchDetails))[`${type}Card`];
      return card !== null && reuseUnchangedParts(card, {...card, ...change}) === card;
    } finally {
      if (card === undefined) {
        yield* put(changeCard({type, change: fallback}));
      }
    }
  });
  yield* saveChange({
    // A change of the PIN must not delay a lock.
    subject: `${Object.keys(change)} of ${type} card`,
    value: JSON.stringify(change),
    send,
    isSaved,
    invalidates: ['card'],
  });
  yield* put(changeCard({type, change}));
}
