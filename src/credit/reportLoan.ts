import * as loansApi from '#/api/loans';
import * as paymentsApi from '#/api/payments';
import {reportUnlessApiError, requireResponse} from '#/api/requests';
import type {ConfirmationReference} from '#/api/types/loanOffer';
import {all, spawn} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {attribution} from '#/platform/attribution';
import {duringSession} from '#/session/duringSession';
import type {PendingOperation} from './pending-operations/actions';

interface ConfirmationResponse {
  isFirstLoan?: boolean;
  /** For cash loans, the reference may be a plain string. */
  confirmationReference?: ConfirmationReference | string | null;
}

function reportFirstLoan(
  loanUuid: string,
  {confirmationReference: reference}: ConfirmationResponse,
) {
  const confirmationReference = typeof reference === 'string' ? reference : reference?.reference;
  const data = {loanUuid, confirmationReference: confirmationReference ?? ''};
  attribution.logEvent('first_loan', {data}).catch(reportError);
}

/**
 * Reports a loan as the user's first one, if they have no other active loan and have made no payment for
 * another one.
 */
function* reportIfFirstLoan(loanUuid: string) {
  try {
    const {active, past, loan} = yield* all({
      active: requireResponse(loansApi.getActiveLoans),
      past: requireResponse(paymentsApi.getPastPayments),
      loan: requireResponse(loansApi.getLoanDetails, loanUuid),
    });
    const ownPayments = loan.paymentSchedule.payments.filter(({isPaid}) => isPaid);
    const owesNothingElse = active.upcomingLoans.every(other => other.loanUuid === loanUuid);
    if (owesNothingElse && past.pastPayments.length <= ownPayments.length) {
      reportFirstLoan(loanUuid, loan);
    }
  } catch (error) {
    reportUnlessApiError(error);
  }
}

/**
 * Reports a signed loan to analytics, and whether it is the user's first loan. The response contains that. If
 * it was lost, the app checks the user's loans and payments instead.
 */
export function* reportLoan(
  {id, purchaseEvent}: PendingOperation,
  response?: ConfirmationResponse,
) {
  if (purchaseEvent) {
    attribution.logEvent('PURCHASE', purchaseEvent).catch(reportError);
  }
  if (response?.isFirstLoan) {
    reportFirstLoan(id, response);
  } else if (!response) {
    // Run this in the background, so that the user doesn't wait for it.
    yield* spawn(() => duringSession(() => reportIfFirstLoan(id)));
  }
}
