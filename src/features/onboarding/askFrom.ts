import {UnauthenticatedError} from '#/api/errors';
import {getErrorMessage} from '#/api/requests';
import type {AuthAction} from '#/api/types/session';
import {call, put, race, type SagaGenerator, select} from '#/core/effects';
import {screenIsLeft} from '#/core/screenIsLeft';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {beginAnew} from './beginAnew';
import {findRefusedDetail} from './sign-up/refusedDetail';

/** For signing in and recovering. */
const SHORT_TOKENS: (AuthAction | null)[] = ['LOGIN', 'RESET_PIN', 'ACCOUNT_RECOVERY'];

const getHasShortToken = ({auth}: RootState) => SHORT_TOKENS.includes(auth.authAction);

/**
 * Only beginning anew helps when the token is out of date. Where the back end gives a reason, what was
 * typed may be wrong instead.
 */
const offerToBeginAnew = (title: string, hasReason: boolean) =>
  showAlert({
    title,
    message: hasReason ? translate('attempt_may_be_over') : undefined,
    buttons: [
      {text: translate('ui_close'), style: 'cancel'},
      {text: translate('attempt_start_anew'), onPress: beginAnew},
    ],
  });

/** Shows why a request has failed on the given screen. */
export function* tellFailure(screen: string, error: unknown) {
  const isRefused = error instanceof UnauthenticatedError && (yield* select(getHasShortToken));
  const reason = isRefused ? error.getServerMessage() : null;
  const errorMessage = isRefused && !reason ? translate('attempt_over') : getErrorMessage(error);
  yield* put(setErrorMessage({screen, errorMessage}));
  // A wrong PIN can be typed again.
  if (isRefused && findRefusedDetail(errorMessage) !== 'pin') {
    offerToBeginAnew(errorMessage, Boolean(reason));
  }
}

/**
 * Makes a request that the user waits for. Calls `goOn` when it succeeds, unless they have gone
 * back. An error is shown on the given screen.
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
    yield* call(tellFailure, screen, error);
    return 'FAILED';
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}
