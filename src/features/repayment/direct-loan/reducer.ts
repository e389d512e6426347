import {createReducer} from '@reduxjs/toolkit';
import type {LoanConfirmation, PaymentOption} from '#/api/types/loanOffer';
import type {CashLoan, DirectLoanRequest} from '#/api/types/loans';
import {countRequests, type RequestCount} from '#/core/countRequests';
import {setField, setFieldTo} from '#/core/setField';
import * as actions from './actions';

interface DirectLoanState extends RequestCount {
  availableAmounts: actions.CashOffer[];
  selectedAmount: actions.CashOffer | null;
  selectedRepaymentOption: PaymentOption | null;
  createLoanRequest: Omit<DirectLoanRequest, 'deviceStateRequest'>;
  /** The requested loan. Cleared as soon as any of its terms change. */
  createLoanResponse: CashLoan | null;
  confirmLoanRequest: {loanUuid: string} | null;
  confirmLoanResponse: LoanConfirmation | null;
  errorMessage: string;
  /** Whether the failed request may succeed on a retry. */
  canRetry: boolean;
}

declare module '#/core/state' {
  interface RootState {
    directLoan: DirectLoanState;
  }
}

const emptyForm = {
  availableAmounts: [],
  selectedAmount: null,
  selectedRepaymentOption: null,
  createLoanRequest: {loanSessionUuid: '', repaymentOptionUuid: '', recipientKey: ''},
  createLoanResponse: null,
  confirmLoanRequest: null,
  confirmLoanResponse: null,
  errorMessage: '',
};

const initialState: DirectLoanState = {
  ...emptyForm,
  isAwaitingNetworkRequest: false,
  openRequests: 0,
  canRetry: false,
};

function removeLoan(state: DirectLoanState) {
  state.createLoanResponse = null;
  state.errorMessage = '';
}

function choosePlan(state: DirectLoanState, plan?: PaymentOption) {
  state.selectedRepaymentOption = plan ?? null;
  state.createLoanRequest.repaymentOptionUuid = plan?.uuid ?? '';
  removeLoan(state);
}

export const directLoanReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.getLoanOptions, state => ({...state, ...emptyForm}))
    .addCase(actions.setLoanOptions, (state, {payload: {availableAmounts}}) => ({
      ...state,
      ...emptyForm,
      availableAmounts,
    }))
    .addCase(actions.setLoanAmount, (state, {payload}) => {
      const planUuid = state.selectedRepaymentOption?.uuid;
      state.selectedAmount = payload;
      choosePlan(
        state,
        payload.repaymentOptions.find(({uuid}) => uuid === planUuid),
      );
    })
    .addCase(actions.setRepaymentOption, (state, {payload}) => choosePlan(state, payload))
    .addCase(actions.setRecipient, (state, {payload}) => {
      state.createLoanRequest.recipientKey = payload;
      removeLoan(state);
    })
    .addCase(actions.setLoanSession, (state, {payload}) => {
      state.createLoanRequest.loanSessionUuid = payload;
      state.confirmLoanRequest = {loanUuid: payload};
    })
    .addCase(actions.setCreateLoanResponse, setField('createLoanResponse'))
    .addCase(actions.setConfirmLoanResponse, setField('confirmLoanResponse'))
    .addCase(actions.startBlockingNetworkRequest, state => countRequests(state, 1))
    .addCase(actions.finishBlockingNetworkRequest, state => countRequests(state, -1))
    .addCase(actions.setErrorMessage, (state, {payload: {canRetry, message}}) => {
      state.errorMessage = message;
      state.canRetry = canRetry;
    })
    .addCase(actions.clearErrorMessage, setFieldTo('errorMessage', ''));
});
