import {UnauthenticatedError} from '#/api/errors';
import {getErrorMessage} from '#/api/requests';
import type {AuthAction} from '#/api/types/session';
import {call, put, race, type SagaGenerator, select} from '#/core/effects';
import {navigate} from '#/core/navigation';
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

/** Who forgot the PIN begins with the token that the sign-in would have used. */
const RECOVERY_TOKENS: (AuthAction | null)[] = ['LOGIN', 'RESET_PIN', 'ACCOUNT_RECOVERY'];

const getIsRecovering = ({auth}: RootState) => RECOVERY_TOKENS.includes(auth.authAction);

/**
 * Only a new recovery helps when this one is out of date. Where the back end gives a reason, what was
 * typed may be wrong instead.
 */
const offerNewRecovery = (title: string, hasReason: boolean) =>
  showAlert({
    title,
    message: hasReason ? translate('recovery_may_be_over') : undefined,
    buttons: [
      {text: translate('ui_close'), style: 'cancel'},
      {text: translate('recovery_start_anew'), onPress: () => navigate({routeName: 'Start'})},
    ],
  });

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
    if (error instanceof UnauthenticatedError && (yield* select(getIsRecovering))) {
      const reason = error.getServerMessage();
      const errorMessage = reason || translate('recovery_over');
      yield* put(setErrorMessage({screen, errorMessage}));
      offerNewRecovery(errorMessage, Boolean(reason));
    } else {
      yield* put(setErrorMessage({screen, errorMessage: getErrorMessage(error)}));
    }
    return 'FAILED';
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}
