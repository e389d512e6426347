import {readFailure} from '#/api/requests';
import {invalidateAfter} from '#/core/cachedRecords';
import {call, put, type SagaGenerator} from '#/core/effects';
import type {Screen} from '#/core/navigation';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {carryOut} from '#/session/carryOut';
import {setFetchError, setIsLoading, setUseEverywhereDetails} from './actions';

const getLoadingFlag =
  ({type}: {type: string}) =>
  (isLoading: boolean) =>
    setIsLoading(isLoading, type);

/** Calls `carryOut` with the loading flag of `request`. First clears an earlier message of `setMessage`. */
export function* runUserRequest(
  request: {type: string},
  work: (form: Screen) => Generator,
  setMessage?: (message: string) => {type: string},
  hasLeft?: () => Generator,
) {
  if (setMessage) {
    yield* put(setMessage(''));
  }
  yield* carryOut({loadingFlag: getLoadingFlag(request), setMessage, hasLeft}, work);
}

/**
 * Fetches data that the screen waits for, and that isn't a cached record. If that fails, the screen shows the
 * error and a retry.
 */
export function* fetchForScreen(request: {type: string}, work: () => Generator) {
  yield* put(setFetchError(null));
  yield* withLoadingFlag(getLoadingFlag(request), work, error =>
    put(setFetchError(readFailure(error))),
  );
}

/**
 * Sends a request after which the user has another virtual card. Then clears the card details, so that no screen shows
 * the old ones until they are refetched.
 */
export function* changeVirtualCard(send: () => SagaGenerator<unknown>) {
  yield* invalidateAfter(['card', 'bootstrap'], function* () {
    yield* call(send);
    yield* put(setUseEverywhereDetails(null));
  });
}
