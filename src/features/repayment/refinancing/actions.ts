import {createAction} from '@reduxjs/toolkit';
import type {
  RefinancingConfirmation,
  RefinancingPlan,
  RefinancingPlanOptions,
} from '#/api/types/loans';
import type {Failure} from '#/core/failure';

/** Fetches the plans for paying back what the user owes now. */
export const fetchPaymentOptions = createAction('loanRefinancing/GET_PAYMENT_OPTIONS');
/** Requests a loan. The payload is the `uuid` of the chosen plan. */
export const getRefinanceLoanRequest = createAction<string>(
  'loanRefinancing/SET_REFINANCE_LOAN_REQUEST',
);
/** Confirms the requested loan. */
export const fetchConfirmRefinancingLoan = createAction<{loanUuid: string}>(
  'loanRefinancing/CONFIRM_LOAN_REFINANCING',
);
/** Confirms the requested loan after the user has held the button. Doesn't open the success screen. */
export const fetchFingerPrintConfirmRefinancingLoan = createAction<{loanUuid: string}>(
  'loanRefinancing/FINGERPRINT_CONFIRM_LOAN_REFINANCING',
);

export const setIsLoading = createAction<boolean>('loanRefinancing/SET_IS_LOADING');
export const setRefinancingPlanOptions = createAction<RefinancingPlanOptions | null>(
  'loanRefinancing/SET_REFINANCING_PLAN_OPTIONS',
);
export const setFailure = createAction<Failure>('loanRefinancing/SET_ERROR_MESSAGE');
export const setCreateRefinanceLoanResponse = createAction<RefinancingPlan | null>(
  'loanRefinancing/SET_CREATE_REFINANCE_LOAN_RESPONSE',
);
export const setConfirmRefinanceLoanResponse = createAction<RefinancingConfirmation | null>(
  'loanRefinancing/SET_CONFIRM_LOAN_RESPONSE',
);
