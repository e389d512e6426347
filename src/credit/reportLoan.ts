import * as loansApi from '#/api/loans';
import * as paymentsApi from '#/api/payments';
import {reportUnlessApiError, requireResponse} from '#/api/requests';
import type {ConfirmationReference} from '#/api/types/loanOffer';
import {all, spawn} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {attribution} from '#/platform/attribution';
import {duringSession} from '#/session/duringSession';
import type {PendingOperation} from './pending-operations/actions';

interface Answer {
  isFirstLoan?: boolean;
  /** That of a cash loan may come as text. */
  confirmationReference?: ConfirmationReference | string | null;
}

function reportFirstLoan(loanUuid: string, {confirmationReference: reference}: Answer) {
  const confirmationReference = typeof reference === 'string' ? reference : reference?.reference;
  const data = {loanUuid, confirmationReference: confirmationReference ?? ''};
  attribution.logEvent('first_loan', {data}).catch(reportError);
}

/** Whoever owes nothing else, and has paid nothing for anything else, has never borrowed before. */
function* findOutWhetherFirst(loanUuid: string) {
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

/** Tells analytics of a loan that was made. Only its answer says whether it is the person's first. */
export function* reportLoan({id, purchase}: PendingOperation, answer?: Answer) {
  if (purchase) {
    attribution.logEvent('PURCHASE', purchase).catch(reportError);
  }
  if (answer?.isFirstLoan) {
    reportFirstLoan(id, answer);
  } else if (!answer) {
    // Nobody waits for it.
    yield* spawn(() => duringSession(() => findOutWhetherFirst(id)));
  }
}
