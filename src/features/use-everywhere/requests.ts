import {isOutcomeUnknown} from '#/api/errors';
import {getErrorMessage, toApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {call, put, type SagaGenerator} from '#/core/effects';
import type {Screen} from '#/core/navigation';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {carryOut} from '#/session/carryOut';
import {setFetchError, setIsLoading} from './actions';

const getLoadingFlag =
  ({type}: {type: string}) =>
  (isLoading: boolean) =>
    setIsLoading(isLoading, type);

/**
 * Runs a request that the user has started, with a loading flag for its action. Returns whether the request
 * has succeeded. `setMessage` stores an error for the screen. Without it, or if the user has left the screen,
 * an alert shows the error, with `about` as its subject. Once `hasLeft` ends, the loading flag is cleared and
 * the request continues in the background.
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
  return yield* carryOut({loadingFlag: getLoadingFlag(request), about, setMessage, hasLeft}, work);
}

function* storeFetchError(error: unknown) {
  yield* put(setFetchError(getErrorMessage(error)));
}

/** Fetches data that the screen waits for. If that fails, the screen shows the error and a retry. */
export const fetchForScreen = (request: {type: string}, work: () => Generator) =>
  withLoadingFlag(getLoadingFlag(request), work, storeFetchError);

/** Runs a request without a loading flag. Returns false if it fails, which only screens without data show. */
export function* runInBackground(work: () => Generator): SagaGenerator<boolean> {
  try {
    yield* call(work);
    return true;
  } catch (error) {
    yield* call(storeFetchError, error);
    return false;
  }
}

/** After a longer wait, users think that the app has stopped. */
const TIMEOUT_MS = 10_000;

/** Sends an idempotent request, and repeats it once if its outcome is unknown. */
export function* retryIfUnconfirmed(send: () => SagaGenerator<unknown>) {
  try {
    yield* withTimeout(TIMEOUT_MS, send);
  } catch (error) {
    if (!isOutcomeUnknown(toApiError(error))) {
      throw error;
    }
    yield* withTimeout(TIMEOUT_MS, send);
  }
}
