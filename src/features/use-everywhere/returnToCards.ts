import {call} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';

/** Returns to the cards, so that going back from the next screen leads there. */
export function* returnToCards() {
  yield* call(untilUnlocked);
  navigate({routeName: 'UseEverywhere'});
}
