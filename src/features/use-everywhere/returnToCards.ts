import {call, type SagaGenerator} from '#/core/effects';
import {isInFront, layUnderneath, navigate} from '#/core/navigation';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import type {Form} from './requests';

/**
 * Returns to the cards after something was done, or opens a screen from which going back leads there.
 * Who has left the form meanwhile stays where they are: then it gives false, and a toast has to tell.
 */
export function* returnToCards(
  form: Form,
  next?: Parameters<typeof navigate>[0],
): SagaGenerator<boolean> {
  yield* call(untilUnlocked);
  if (!isInFront(form)) {
    return false;
  }
  if (next) {
    layUnderneath('UseEverywhere');
  }
  return navigate(next ?? {routeName: 'UseEverywhere'});
}
