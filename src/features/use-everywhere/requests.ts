import {isOutcomeUnknown} from '#/api/errors';
import {getErrorMessage, toApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {call, put, type SagaGenerator} from '#/core/effects';
import type {Screen} from '#/core/navigation';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {carryOut} from '#/session/carryOut';
import {setFetchError, setIsLoading} from './actions';

const markOf =
  ({type}: {type: string}) =>
  (isLoading: boolean) =>
    setIsLoading(isLoading, type);

/**
 * Does what somebody has asked for by an action, and tells whether that went well. An alert says why
 * it didn't, or `setMessage` on the screen where they have asked for it. Who has left that also reads
 * what it is `about`. With `hasLeft` they can ask for the next such thing.
 */
export function* runUserRequest(
  request: {type: string},
  work: (form: Screen) => Generator,
  setMessage?: (message: string) => {type: string},
  about?: string,
  hasLeft?: () => Generator,
): SagaGenerator<boolean> {
  if (setMessage) {
    yield* put(setMessage(''));
  }
  return yield* carryOut({loadingFlag: markOf(request), about, setMessage, hasLeft}, work);
}

function* keepReason(error: unknown) {
  yield* put(setFetchError(getErrorMessage(error)));
}

/** Fetches what an open screen waits for. Without it, the screen offers to try again. */
export const load = (request: {type: string}, work: () => Generator) =>
  withLoadingFlag(markOf(request), work, keepReason);

/** Fetches what nobody has asked for: if that fails, all stays as it was. */
export function* update(work: () => Generator): SagaGenerator<boolean> {
  try {
    yield* call(work);
    return true;
  } catch (error) {
    yield* call(keepReason, error);
    return false;
  }
}

/** Somebody who hears nothing for longer thinks that the app has stopped. */
const LONGEST_WAIT_MS = 10_000;

/**
 * Asks for something that changes nothing more when it is asked for twice: that happens when the
 * first answer was lost.
 */
export function* retryIfUnconfirmed(ask: () => SagaGenerator<unknown>) {
  try {
    yield* withTimeout(LONGEST_WAIT_MS, ask);
  } catch (error) {
    if (!isOutcomeUnknown(toApiError(error))) {
      throw error;
    }
    yield* withTimeout(LONGEST_WAIT_MS, ask);
  }
}
