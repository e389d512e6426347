import {call} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';

/** Leaves what is done behind: who goes back from the screen that follows is at the cards. */
export function* returnToCards() {
  yield* call(untilUnlocked);
  navigate({routeName: 'UseEverywhere'});
}
