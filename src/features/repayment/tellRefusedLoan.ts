import {AccountInterventionError, type ApiError, IdentityNotVerified} from '#/api/errors';
import {toApiError} from '#/api/requests';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put} from '#/core/effects';
import {navigate, navigateByName} from '#/core/navigation';
import {bootstrap} from '#/session/bootstrap/actions';
import {showTransactionBlockingActionInterstitialScreen} from '#/session/transaction-blocking/actions';
import {isBlockingActionRequired} from '#/session/transaction-blocking/isBlockingActionRequired';

/**
 * Opens what a person has to do before they can have a loan: show who they are, pay something, or
 * enter a code. Of every other refusal `showMessage` tells.
 */
export function* tellRefusedLoan(
  error: unknown,
  title: string,
  showMessage: (refusal: ApiError) => Generator,
) {
  const refusal = toApiError(error);
  if (refusal instanceof IdentityNotVerified) {
    navigateByName('InterventionEntry');
  } else if (refusal instanceof AccountInterventionError) {
    yield* put(bootstrap());
    yield* put(emitAnalyticEventAction({name: 'CONCURRENT_LOAN_INTERSTITIAL_SCREEN_HIT'}));
    navigate({routeName: 'SecondLoanIntervention', params: {title}});
  } else if (isBlockingActionRequired(refusal)) {
    yield* put(showTransactionBlockingActionInterstitialScreen());
  } else {
    yield* call(showMessage, refusal);
  }
}
