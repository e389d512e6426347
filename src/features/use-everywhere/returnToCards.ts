import {call} from '#/core/effects';
import {layUnderneath, navigate} from '#/core/navigation';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';

/** Returns to the cards, or opens a screen from which going back leads there. */
export function* returnToCards(next?: Parameters<typeof navigate>[0]) {
  yield* call(untilUnlocked);
  if (next) {
    layUnderneath('UseEverywhere');
  }
  navigate(next ?? {routeName: 'UseEverywhere'});
}
