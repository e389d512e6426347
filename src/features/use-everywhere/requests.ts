import {executeSaga, getErrorMessage} from '#/api/requests';
import {call, put, race, type SagaGenerator, select} from '#/core/effects';
import {screenIsLeft} from '#/core/screenIsLeft';
import type {RootState} from '#/core/state';
import {showErrorToast} from '#/core/toasts';
import {whileMarked} from '#/core/whileMarked';
import {duringSession} from '#/session/duringSession';
import {setErrorMessage, setIsLoading} from './actions';
import type {UseEverywhereState} from './reducer';

const whileLoading = (work: () => Generator) =>
  whileMarked(setIsLoading, () => duringSession(work));

/** Runs work requested by the user. An alert shows any error. */
export function* carryOut(work: () => Generator) {
  yield* call(whileLoading, () => executeSaga(work));
}

/** Runs a step of financing. The screen shows its error. */
export function* financeStep(work: () => Generator) {
  yield* put(setErrorMessage(''));
  yield* call(whileLoading, function* () {
    try {
      yield* call(work);
    } catch (error) {
      yield* put(setErrorMessage(getErrorMessage(error)));
    }
  });
}

/**
 * Fetches what an open screen shows. Without it, the screen offers to try again. If `member`
 * already has a value, an error is shown in a toast.
 */
export function* load(member: keyof UseEverywhereState | null, work: () => Generator) {
  yield* call(whileLoading, function* () {
    try {
      yield* call(work);
    } catch (error) {
      const title = getErrorMessage(error);
      const {useEverywhere} = yield* select((state: RootState) => state);
      if (member && useEverywhere[member]) {
        showErrorToast({title});
      }
    }
  });
}

/** Returns the answer, or undefined if the user has left the screen in the meantime. */
export function* unlessLeft<Answer>(
  ask: () => SagaGenerator<Answer>,
): SagaGenerator<Answer | undefined> {
  const {answer} = yield* race({answer: call(ask), hasLeft: call(screenIsLeft)});
  return answer as Answer | undefined;
}
