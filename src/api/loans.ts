import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  ACTIVE_LOANS,
  CONFIRM_REFINANCING_PLAN,
  CREATE_REFINANCING_PLAN,
  DIRECT_LOAN,
  GET_REFINANCING_PAYMENT_OPTIONS,
  LOAN_OPTIONS,
  PAID_LOANS,
  urlOf,
} from '#/api/endpoints';
import {
  directLoanOptions,
  loanContract,
  loanDetails,
  loanList,
  loanOffer,
  refinancingPlan,
} from '#/api/responseDefaults';
import type {LoanConfirmation} from '#/api/types/loanOffer';
import type {
  CashLoan,
  DirectLoanRequest,
  RefinancingConfirmation,
  RefinancingPlanOptions,
  RefinancingPlanRequest,
} from '#/api/types/loans';

export const getLoanOptions = () =>
  withDefaults(
    directLoanOptions,
    shortTimeout.get(LOAN_OPTIONS, undefined, 'GET_LOAN_OPTIONS_REQUEST'),
  );

export async function createDirectLoan(request: DirectLoanRequest) {
  const response = await shortTimeout.post<CashLoan>(
    DIRECT_LOAN,
    request,
    'CREATE_DIRECT_LOAN_REQUEST',
  );
  return {...response, defaults: {...loanOffer, responseText: response.text}};
}

/**
 * Confirms a cash loan. Sends the loan exactly as the back end has described it, and a debit card if the plan
 * requires one.
 */
export const confirmDirectLoan = ({responseText}: CashLoan, cardUuid?: string) =>
  TavuApiClient.put<LoanConfirmation>(
    DIRECT_LOAN,
    {...JSON.parse(responseText).loanInfo, cardUuid},
    'CONFIRM_DIRECT_LOAN_REQUEST',
  );

export const getActiveLoans = () =>
  withDefaults(loanList, shortTimeout.get(ACTIVE_LOANS, undefined, 'UPCOMING_LOANS_REQUEST'));

export const getPaidLoans = () =>
  shortTimeout.get<unknown>(PAID_LOANS, undefined, 'PAID_LOANS_REQUEST');

export const getLoanDetails = (loanUuid: string) =>
  withDefaults(
    loanDetails,
    shortTimeout.get(urlOf`loan/details/${loanUuid}/v2`, undefined, 'LOAN_DETAILS'),
  );

export const getLoanContractTmpUrl = (loanUuid: string) =>
  withDefaults(loanContract, shortTimeout.get(urlOf`loan/${loanUuid}/get-temporary-contract-url`));

export const getRefinancingPaymentOptions = () =>
  shortTimeout.get<RefinancingPlanOptions>(GET_REFINANCING_PAYMENT_OPTIONS);

export const getLoanRefinancingPlan = (request: RefinancingPlanRequest) =>
  withDefaults(refinancingPlan, shortTimeout.post(CREATE_REFINANCING_PLAN, request));

export const confirmLoanRefinancingPlan = (loanUuid: string) =>
  TavuApiClient.put<RefinancingConfirmation>(CONFIRM_REFINANCING_PLAN, {loanUuid});
