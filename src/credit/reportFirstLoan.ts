import {reportError} from '#/core/reportError';
import {attribution} from '#/platform/attribution';

export function reportFirstLoan(loanUuid: string, confirmationReference = '') {
  attribution.logEvent('first_loan', {data: {loanUuid, confirmationReference}}).catch(reportError);
}
