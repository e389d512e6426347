import {createAction} from '@reduxjs/toolkit';
import type {LoanConfirmation, PaymentOption} from '#/api/types/loanOffer';
import type {CashLoan, DirectLoanOptions} from '#/api/types/loans';
import type {Failure} from '#/core/failure';

/** An amount that can be borrowed, and the plans by which it can be paid back. */
export type CashOffer = DirectLoanOptions['availableAmounts'][number];

/** Resets the form, and fetches the amounts that the user can borrow. */
export const getLoanOptions = createAction('directLoan/GET_LOAN_OPTIONS');
/** Requests a loan with the chosen terms. */
export const getCreateLoanResponse = createAction('directLoan/GET_CREATE_LOAN_RESPONSE');
/** Confirms the loan. The payload is true if the plan requires a debit card. */
export const getConfirmLoanResponse = createAction<boolean>('directLoan/GET_CONFIRM_LOAN_RESPONSE');

export const setLoanOptions = createAction<DirectLoanOptions>('directLoan/SET_DIRECT_LOAN_OPTIONS');
export const setLoanAmount = createAction<CashOffer>('directLoan/SET_LOAN_AMOUNT');
export const setRepaymentOption = createAction<PaymentOption>('directLoan/SET_REPAYMENT_OPTION');
/** Stores the CLABE of the account that receives the money. */
export const setRecipient = createAction<string>('directLoan/SET_RECIPIENT_KEY');
/** Stores a new UUID for each requested loan. */
export const setLoanSession = createAction<string>('directLoan/SET_LOAN_SESSION_ID');
export const setCreateLoanResponse = createAction<CashLoan | null>(
  'directLoan/SET_CREATE_LOAN_RESPONSE',
);
export const setConfirmLoanResponse = createAction<LoanConfirmation>(
  'directLoan/SET_CONFIRM_LOAN_RESPONSE',
);
export const startBlockingNetworkRequest = createAction('directLoan/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('directLoan/NETWORK_REQUEST_FINISH');
export const setErrorMessage = createAction<Failure>('directLoan/SET_ERROR_MESSAGE');
export const clearErrorMessage = createAction('directLoan/CLEAR_ERROR_MESSAGE');
