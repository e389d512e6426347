import {createReducer} from '@reduxjs/toolkit';
import type {
  RefinancingConfirmation,
  RefinancingPlan,
  RefinancingPlanOptions,
} from '#/api/types/loans';
import * as actions from './actions';

interface LoanRefinancingState {
  isLoading: boolean;
  refinancingPlanOptionsResponse: RefinancingPlanOptions | null;
  errorMessage: string;
  /** The requested loan. */
  createRefinanceLoanResponse: RefinancingPlan | null;
  /** Null until the loan is confirmed. */
  confirmRefinanceLoanResponse: RefinancingConfirmation | null;
}

declare module '#/core/state' {
  interface RootState {
    loanRefinancing: LoanRefinancingState;
  }
}

const initialState: LoanRefinancingState = {
  isLoading: false,
  refinancingPlanOptionsResponse: null,
  errorMessage: '',
  createRefinanceLoanResponse: null,
  confirmRefinanceLoanResponse: null,
};

export const loanRefinancingReducer = createReducer(initialState, builder => {
  builder
    // What the person owes may have changed since the last time.
    .addCase(actions.fetchPaymentOptions, state => {
      state.refinancingPlanOptionsResponse = null;
      state.errorMessage = '';
    })
    .addCase(actions.setIsLoading, (state, {payload}) => {
      state.isLoading = payload;
    })
    .addCase(actions.setRefinancingPlanOptions, (state, {payload}) => {
      state.refinancingPlanOptionsResponse = payload;
    })
    .addCase(actions.setErrorMessage, (state, {payload}) => {
      state.errorMessage = payload;
    })
    .addCase(actions.setCreateRefinanceLoanResponse, (state, {payload}) => {
      state.createRefinanceLoanResponse = payload;
    })
    .addCase(actions.setConfirmRefinanceLoanResponse, (state, {payload}) => {
      state.confirmRefinanceLoanResponse = payload;
    });
});
