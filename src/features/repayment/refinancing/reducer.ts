import {createReducer} from '@reduxjs/toolkit';
import type {
  RefinancingConfirmation,
  RefinancingPlan,
  RefinancingPlanOptions,
} from '#/api/types/loans';
import type {Failure} from '#/core/failure';
import {setField} from '#/core/setField';
import * as actions from './actions';

interface LoanRefinancingState {
  isLoading: boolean;
  refinancingPlanOptionsResponse: RefinancingPlanOptions | null;
  failure: Failure | null;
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
  failure: null,
  createRefinanceLoanResponse: null,
  confirmRefinanceLoanResponse: null,
};

export const loanRefinancingReducer = createReducer(initialState, builder => {
  builder
    // Remove the old plans, because the debt may have changed.
    .addCase(actions.fetchPaymentOptions, state => {
      state.refinancingPlanOptionsResponse = null;
      state.failure = null;
    })
    .addCase(actions.setIsLoading, setField('isLoading'))
    .addCase(actions.setRefinancingPlanOptions, setField('refinancingPlanOptionsResponse'))
    .addCase(actions.setFailure, setField('failure'))
    .addCase(actions.setCreateRefinanceLoanResponse, setField('createRefinanceLoanResponse'))
    .addCase(actions.setConfirmRefinanceLoanResponse, setField('confirmRefinanceLoanResponse'));
});
