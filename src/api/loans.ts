import {
  directLoanOptions,
  loanContract,
  loanDetails,
  loanList,
  loanOffer,
  refinancingPlan,
} from '#/api/blanks';
import {soon, TavuApiClient} from '#/api/client';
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
import {withBlank} from '#/api/fillIn';
import type {LoanConfirmation} from '#/api/types/loanOffer';
import type {
  CashLoan,
  DirectLoanOptions,
  DirectLoanRequest,
  LoanContractUrl,
  LoanDetails,
  LoanList,
  RefinancingConfirmation,
  RefinancingPlan,
  RefinancingPlanOptions,
  RefinancingPlanRequest,
} from '#/api/types/loans';

export const getLoanOptions = () =>
  withBlank(
    directLoanOptions,
    TavuApiClient.get<DirectLoanOptions>(LOAN_OPTIONS, undefined, 'GET_LOAN_OPTIONS_REQUEST', soon),
  );

export async function createDirectLoan(request: DirectLoanRequest) {
  const response = await TavuApiClient.post<CashLoan>(
    DIRECT_LOAN,
    request,
    'CREATE_DIRECT_LOAN_REQUEST',
    soon,
  );
  return {...response, blank: {...loanOffer, asItCame: response.text}};
}

/** Sends the whole summary of the created loan back, with a card if the plan needs one. */
export const confirmDirectLoan = ({asItCame}: CashLoan, cardUuid?: string) =>
  TavuApiClient.put<LoanConfirmation>(
    DIRECT_LOAN,
    {...JSON.parse(asItCame).loanInfo, cardUuid},
    'CONFIRM_DIRECT_LOAN_REQUEST',
  );

export const getActiveLoans = () =>
  withBlank(
    loanList,
    TavuApiClient.get<LoanList>(ACTIVE_LOANS, undefined, 'UPCOMING_LOANS_REQUEST', soon),
  );

export const getPaidLoans = () =>
  TavuApiClient.get<unknown>(PAID_LOANS, undefined, 'PAID_LOANS_REQUEST', soon);

export const getLoanDetails = (loanUuid: string) =>
  withBlank(
    loanDetails,
    TavuApiClient.get<LoanDetails>(
      urlOf`loan/details/${loanUuid}/v2`,
      undefined,
      'LOAN_DETAILS',
      soon,
    ),
  );

export const getLoanContractTmpUrl = (loanUuid: string) =>
  withBlank(
    loanContract,
    TavuApiClient.get<LoanContractUrl>(
      urlOf`loan/${loanUuid}/get-temporary-contract-url`,
      undefined,
      undefined,
      soon,
    ),
  );

export const getRefinancingPaymentOptions = () =>
  TavuApiClient.get<RefinancingPlanOptions>(
    GET_REFINANCING_PAYMENT_OPTIONS,
    undefined,
    undefined,
    soon,
  );

export const getLoanRefinancingPlan = (request: RefinancingPlanRequest) =>
  withBlank(
    refinancingPlan,
    TavuApiClient.post<RefinancingPlan>(CREATE_REFINANCING_PLAN, request, undefined, soon),
  );

export const confirmLoanRefinancingPlan = (loanUuid: string) =>
  TavuApiClient.put<RefinancingConfirmation>(CONFIRM_REFINANCING_PLAN, {loanUuid});
