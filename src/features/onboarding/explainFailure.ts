import {UnauthenticatedError} from '#/api/errors';
import {getErrorMessage} from '#/api/requests';
import type {AuthAction} from '#/api/types/session';
import {type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {returnToFlowStart} from './returnToFlowStart';
import {findRefusedDetail} from './sign-up/refusedDetail';

/** For signing in and recovering. */
const SHORT_TOKENS: (AuthAction | null)[] = ['LOGIN', 'RESET_PIN', 'ACCOUNT_RECOVERY'];

const getHasShortToken = ({auth}: RootState) => SHORT_TOKENS.includes(auth.authAction);

/** Where the back end gives a reason, what was typed may be wrong instead. */
const offerToBeginAnew = (title: string, hasReason: boolean) =>
  showAlert({
    title,
    message: hasReason ? translate('attempt_may_be_over') : undefined,
    buttons: [
      {text: translate('ui_close'), style: 'cancel'},
      {text: translate('attempt_start_anew'), onPress: returnToFlowStart},
    ],
  });

/**
 * The text that tells why a request has failed. When the token is out of date, only beginning anew
 * helps, and is offered.
 */
export function* explainFailure(error: unknown): SagaGenerator<string> {
  if (!(error instanceof UnauthenticatedError && (yield* select(getHasShortToken)))) {
    return getErrorMessage(error);
  }
  const reason = error.getServerMessage();
  const errorMessage = reason ?? translate('attempt_over');
  // A wrong PIN can be typed again.
  if (findRefusedDetail(errorMessage) !== 'pin') {
    offerToBeginAnew(errorMessage, reason !== null);
  }
  return errorMessage;
}
