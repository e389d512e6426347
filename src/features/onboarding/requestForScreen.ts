import {getErrorMessage} from '#/api/requests';
import {call, put, race, type SagaGenerator, wrapInTask} from '#/core/effects';
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {carryOut} from '#/session/carryOut';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';

/**
 * Sends a request that the user waits for. Calls `onSuccess`, unless the user has left the current screen in
 * the meantime. If the request fails, the error is stored for `screen`, which shows it.
 */
export const requestForScreen = wrapInTask(function* <Result>(
  screen: string,
  request: () => SagaGenerator<Result>,
  onSuccess: (response: Result) => unknown,
): SagaGenerator<'DONE' | 'LEFT' | 'FAILED'> {
  yield* put(clearErrorMessage());
  yield* put(startBlockingNetworkRequest());
  try {
    const {response, hasLeft} = yield* race({
      response: call(request),
      hasLeft: call(untilScreenLeft),
    });
    if (hasLeft) {
      return 'LEFT';
    }
    yield* call(onSuccess, response as Result);
    return 'DONE';
  } catch (error) {
    yield* put(setErrorMessage({screen, errorMessage: getErrorMessage(error)}));
    return 'FAILED';
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
});

/**
 * Like `requestForScreen`, for requests that change the account or sign the user in: the work continues after the
 * user has left the current screen. If it then fails, an alert shows the error. Returns whether the work has
 * succeeded.
 */
export function* finishForScreen(screen: string, work: () => Generator): SagaGenerator<boolean> {
  yield* put(clearErrorMessage());
  const options = {
    loadingFlag: [startBlockingNetworkRequest, finishBlockingNetworkRequest] as const,
    setMessage: (errorMessage: string) => setErrorMessage({screen, errorMessage}),
  };
  return yield* carryOut(options, work);
}
