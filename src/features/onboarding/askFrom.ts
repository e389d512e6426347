import {getErrorMessage} from '#/api/requests';
import {call, put, race, type SagaGenerator} from '#/core/effects';
import {screenIsLeft} from '#/core/screenIsLeft';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';

/**
 * Makes a request that the person waits for, and goes on when it succeeds, unless they have gone back
 * meanwhile. A failure is shown on the screen that is named.
 */
export function* askFrom<Answer>(
  screen: string,
  request: () => SagaGenerator<Answer>,
  goOn: (answer: Answer) => unknown,
): SagaGenerator<'DONE' | 'LEFT' | 'FAILED'> {
  yield* put(startBlockingNetworkRequest());
  try {
    const {answer, hasLeft} = yield* race({answer: call(request), hasLeft: call(screenIsLeft)});
    if (hasLeft) {
      return 'LEFT';
    }
    yield* put(clearErrorMessage());
    yield* call(goOn, answer as Answer);
    return 'DONE';
  } catch (error) {
    yield* put(setErrorMessage({screen, errorMessage: getErrorMessage(error)}));
    return 'FAILED';
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}
