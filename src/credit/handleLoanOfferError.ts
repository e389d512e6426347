import {
  AccountInterventionError,
  type ApiError,
  IdentityNotVerified,
  isBlockingActionRequired,
} from '#/api/errors';
import {toApiError} from '#/api/requests';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {bootstrap} from '#/session/bootstrap/actions';
import {showInterstitialScreen} from '#/session/transaction-blocking/saga';

type ShowMessage = (apiError: ApiError) => Generator;

/**
 * Handles a failed request for a loan offer. If the user has to verify their identity, enter a code or wait,
 * opens the screen for that.
 */
export function* handleLoanOfferError(error: unknown, showMessage: ShowMessage) {
  const apiError = toApiError(error);
  if (apiError instanceof IdentityNotVerified) {
    navigate({routeName: 'InterventionEntry', params: {isLoanRejected: true}});
  } else if (!(isBlockingActionRequired(apiError) && (yield* call(showInterstitialScreen)))) {
    yield* call(showMessage, apiError);
  }
}

/**
 * Handles an error while signing a loan. If the user can't get another loan now, opens a screen that explains
 * why.
 */
export function* handleLoanConfirmationError(
  error: unknown,
  title: string,
  showMessage: ShowMessage,
) {
  const refusal = toApiError(error);
  if (refusal instanceof AccountInterventionError) {
    yield* put(bootstrap());
    yield* put(emitAnalyticEventAction({name: 'CONCURRENT_LOAN_INTERSTITIAL_SCREEN_HIT'}));
    navigate({routeName: 'SecondLoanIntervention', params: {title}});
  } else {
    yield* call(showMessage, refusal);
  }
}
