import {isInFront, layUnderneath, navigate, type Screen} from '#/core/navigation';

/**
 * Returns to the cards after something was done, or opens a screen from which going back leads there.
 * Who has left the form meanwhile stays where they are: then it gives false, and a toast has to tell.
 */
export function returnToCards(form: Screen, next?: Parameters<typeof navigate>[0]): boolean {
  if (!isInFront(form)) {
    return false;
  }
  if (next) {
    layUnderneath('UseEverywhere');
  }
  return navigate(next ?? {routeName: 'UseEverywhere'});
}
