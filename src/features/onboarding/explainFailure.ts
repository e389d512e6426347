import {PinRefusedError, UnauthenticatedError} from '#/api/errors';
import {getErrorMessage} from '#/api/requests';
import type {AuthAction} from '#/api/types/session';
import {type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {returnToFlowStart} from './returnToFlowStart';

/** The tokens for signing in and for account recovery, which soon expire. */
const SHORT_LIVED_TOKENS: (AuthAction | null)[] = ['LOGIN', 'RESET_PIN', 'ACCOUNT_RECOVERY'];

const hasShortLivedToken = ({auth}: RootState) => SHORT_LIVED_TOKENS.includes(auth.authAction);

/**
 * Offers to restart the sign-in, the sign-up or the account recovery after a 401. Its token may have expired, but the
 * back end doesn't always say so.
 */
export function offerRestart(reason: string | null = null) {
  const hint = translate('attempt_may_be_over');
  showAlert({
    title: reason ?? hint,
    message: reason ? hint : undefined,
    buttons: [
      {text: translate('ui_close'), style: 'cancel'},
      {text: translate('attempt_start_anew'), onPress: returnToFlowStart},
    ],
  });
}

/**
 * Whether the error message tells the user to check their PIN, so that they needn't close an alert before they type it
 * again. If the token has expired after all, "Forgot PIN" and going back still lead to a new attempt.
 */
const isAboutPin = (error: UnauthenticatedError): boolean =>
  error instanceof PinRefusedError && /NIP|PIN/.test(error.getMessage());

/** Returns the error message for a failed request. If the token may have expired, also offers to start again. */
export function* explainFailure(error: unknown): SagaGenerator<string> {
  const mayBeExpired = error instanceof UnauthenticatedError && !isAboutPin(error);
  if (mayBeExpired && (yield* select(hasShortLivedToken))) {
    offerRestart(error.getServerMessage());
  }
  return getErrorMessage(error);
}
