import {isInFront, layUnderneath, navigate, type Screen} from '#/core/navigation';

/**
 * Goes back to the cards after a form has succeeded, or opens `next` on top of them. If the user has left the
 * form, doesn't navigate and returns false, so that a toast can report the success.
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
