import {call, put, race, type SagaGenerator, wrapInTask} from '#/core/effects';
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {explainFailure} from './explainFailure';

/**
 * Makes a request that the user waits for. Calls `goOn` when it succeeds, unless they have gone
 * back. An error is shown on the given screen.
 */
export const requestForScreen = wrapInTask(function* <Answer>(
  screen: string,
  request: () => SagaGenerator<Answer>,
  goOn: (answer: Answer) => unknown,
): SagaGenerator<'DONE' | 'LEFT' | 'FAILED'> {
  yield* put(startBlockingNetworkRequest());
  try {
    const {answer, hasLeft} = yield* race({answer: call(request), hasLeft: call(untilScreenLeft)});
    if (hasLeft) {
      return 'LEFT';
    }
    yield* put(clearErrorMessage());
    yield* call(goOn, answer as Answer);
    return 'DONE';
  } catch (error) {
    yield* put(setErrorMessage({screen, errorMessage: yield* call(explainFailure, error)}));
    return 'FAILED';
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
});
