import type {ConfirmationReference} from '#/api/types/loanOffer';
import {reportError} from '#/core/reportError';
import {attribution} from '#/platform/attribution';
import type {PendingOperation} from './pending-operations/operations';

interface ConfirmationResponse {
  isFirstLoan?: boolean;
  /** For cash loans, the reference may be a plain string. */
  confirmationReference?: ConfirmationReference | string | null;
}

/** Reports a signed loan to analytics, and whether it is the user's first one. Only the response says that. */
export function reportLoan(
  {id: loanUuid, purchaseEvent}: PendingOperation,
  {isFirstLoan, confirmationReference: reference}: ConfirmationResponse = {},
) {
  if (purchaseEvent) {
    attribution.logEvent('PURCHASE', purchaseEvent).catch(reportError);
  }
  if (isFirstLoan) {
    const confirmationReference = typeof reference === 'string' ? reference : reference?.reference;
    const data = {loanUuid, confirmationReference: confirmationReference ?? ''};
    attribution.logEvent('first_loan', {data}).catch(reportError);
  }
}
