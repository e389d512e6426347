import {call, type SagaGenerator} from '#/core/effects';
import {isInFront, navigate} from '#/core/navigation';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import type {Form} from './requests';

/**
 * Returns to the cards after something was done, so that going back from the next screen leads there.
 * Who has left the form meanwhile stays where they are: then it gives false, and a toast has to tell.
 */
export function* returnToCards(form: Form): SagaGenerator<boolean> {
  yield* call(untilUnlocked);
  return isInFront(form) && navigate({routeName: 'UseEverywhere'});
}
