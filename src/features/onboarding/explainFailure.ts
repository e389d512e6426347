import {UnauthenticatedError} from '#/api/errors';
import {getErrorMessage} from '#/api/requests';
import type {AuthAction} from '#/api/types/session';
import {type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {returnToFlowStart} from './returnToFlowStart';
import {findRefusedDetail} from './sign-up/refusedDetail';

/** The tokens for signing in and for account recovery, which soon expire. */
const SHORT_LIVED_TOKENS: (AuthAction | null)[] = ['LOGIN', 'RESET_PIN', 'ACCOUNT_RECOVERY'];

const hasShortLivedToken = ({auth}: RootState) => SHORT_LIVED_TOKENS.includes(auth.authAction);

/**
 * Shows an alert that offers to restart the sign-in or the account recovery. If the back end gave a reason
 * for the error, a restart may not help, so the alert explains when it is necessary.
 */
const offerRestart = (title: string, hasReason: boolean) =>
  showAlert({
    title,
    message: hasReason ? translate('attempt_may_be_over') : undefined,
    buttons: [
      {text: translate('ui_close'), style: 'cancel'},
      {text: translate('attempt_start_anew'), onPress: returnToFlowStart},
    ],
  });

/** Returns the error message for a failed request. If the token has expired, also offers to start again. */
export function* explainFailure(error: unknown): SagaGenerator<string> {
  if (!(error instanceof UnauthenticatedError && (yield* select(hasShortLivedToken)))) {
    return getErrorMessage(error);
  }
  const reason = error.getServerMessage();
  const errorMessage = reason ?? translate('attempt_over');
  // If only the PIN was wrong, the token is still valid, and the user can type the PIN again.
  if (findRefusedDetail(errorMessage) !== 'pin') {
    offerRestart(errorMessage, reason !== null);
  }
  return errorMessage;
}
