import {createReducer} from '@reduxjs/toolkit';
import type {LateFeeProtectionDetails} from '#/api/types/payments';
import * as actions from './actions';

export interface LateFeeProtectionState {
  isLoading: boolean;
  payload: LateFeeProtectionDetails | null;
  errorMessage: string;
}

declare module '#/core/state' {
  interface RootState {
    lateFeeProtection: LateFeeProtectionState;
  }
}

const initialState: LateFeeProtectionState = {isLoading: false, payload: null, errorMessage: ''};

export const lateFeeProtectionReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.updateIsLoading, (state, {payload}) => {
      state.isLoading = payload;
    })
    .addCase(actions.updatePayload, (state, {payload}) => {
      state.payload = payload;
      state.errorMessage = '';
    })
    // The old details may no longer be true.
    .addCase(actions.setErrorMessage, (state, {payload}) => {
      state.payload = null;
      state.errorMessage = payload;
    });
});
