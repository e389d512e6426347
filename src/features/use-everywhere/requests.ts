import {isInDoubt} from '#/api/errors';
import {createScreenStep, executeWhileMarked, getErrorMessage, toApiError} from '#/api/requests';
import {call, race, type SagaGenerator, select} from '#/core/effects';
import {screenIsLeft} from '#/core/screenIsLeft';
import type {RootState} from '#/core/state';
import {showErrorToast} from '#/core/toasts';
import {whileMarked} from '#/core/whileMarked';
import {duringSession} from '#/session/duringSession';
import {setErrorMessage, setIsLoading} from './actions';
import type {UseEverywhereState} from './reducer';

/** Does what somebody has asked for. An alert tells why it failed. */
export function* carryOut(work: () => Generator) {
  yield* executeWhileMarked(setIsLoading, () => duringSession(work));
}

const whileWaiting = createScreenStep({
  mark: setIsLoading,
  clearMessage: () => setErrorMessage(''),
  setMessage: setErrorMessage,
});

/**
 * Asks for something that changes nothing more when it is asked for twice: that happens when the
 * first answer was lost.
 */
export function* insist(ask: () => SagaGenerator<unknown>) {
  try {
    yield* call(ask);
  } catch (error) {
    if (!isInDoubt(toApiError(error))) {
      throw error;
    }
    yield* call(ask);
  }
}

/** Does a step of financing. The screen tells why it failed. */
export const financeStep = (work: () => Generator) => whileWaiting(() => duringSession(work));

/**
 * Fetches what an open screen shows. Without it, the screen offers to try again. If `member`
 * already has a value, an error is shown in a toast.
 */
export function* load(member: keyof UseEverywhereState | null, work: () => Generator) {
  const tellFailure = function* (error: unknown) {
    const title = getErrorMessage(error);
    const {useEverywhere} = yield* select((state: RootState) => state);
    if (member && useEverywhere[member]) {
      showErrorToast({title});
    }
  };
  return yield* whileMarked(setIsLoading, () => duringSession(work), tellFailure);
}

/** Returns the answer, or undefined if the user has left the screen in the meantime. */
export function* unlessLeft<Answer>(
  ask: () => SagaGenerator<Answer>,
): SagaGenerator<Answer | undefined> {
  const {answer} = yield* race({answer: call(ask), hasLeft: call(screenIsLeft)});
  return answer as Answer | undefined;
}
