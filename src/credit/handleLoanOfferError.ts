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
import {showTransactionBlockingActionInterstitialScreen} from '#/session/transaction-blocking/actions';

type ShowMessage = (refusal: ApiError) => Generator;

/** To request a loan, users may have to verify their identity first, or enter a code. */
export function* handleLoanOfferError(error: unknown, showMessage: ShowMessage) {
  const refusal = toApiError(error);
  if (refusal instanceof IdentityNotVerified) {
    navigate({routeName: 'InterventionEntry'});
  } else if (isBlockingActionRequired(refusal)) {
    yield* put(showTransactionBlockingActionInterstitialScreen());
  } else {
    yield* call(showMessage, refusal);
  }
}

/** Before a loan is signed, the person may have to pay something, on a screen with this title. */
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
