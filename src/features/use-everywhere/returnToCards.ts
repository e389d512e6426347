import {isInFront, navigate, openBelowNextScreen, type Screen} from '#/core/navigation';

/**
 * Closes a form after its request has succeeded, and shows the cards or opens `next`. If the user has already
 * left the form, doesn't navigate and returns false.
 */
export function returnToCards(form: Screen, next?: Parameters<typeof navigate>[0]): boolean {
  if (!isInFront(form)) {
    return false;
  }
  if (next) {
    openBelowNextScreen('UseEverywhere');
  }
  return navigate(next ?? {routeName: 'UseEverywhere'});
}
