import {createReducer} from '@reduxjs/toolkit';
import type {LateFeeProtectionDetails, PaymentCard} from '#/api/types/payments';
import * as actions from './actions';

interface LateFeeProtectionState {
  isLoading: boolean;
  payload: LateFeeProtectionDetails | null;
  selectedCard: PaymentCard | null;
  errorMessage: string;
}

declare module '#/core/upToDate' {
  interface KeptRecords {
    lateFeeProtection: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    lateFeeProtection: LateFeeProtectionState;
  }
}

const initialState: LateFeeProtectionState = {
  isLoading: false,
  payload: null,
  selectedCard: null,
  errorMessage: '',
};

export const lateFeeProtectionReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.updateIsLoading, (state, {payload}) => {
      state.isLoading = payload;
    })
    .addCase(actions.updatePayload, (state, {payload}) => {
      state.payload = payload;
      state.errorMessage = '';
    })
    .addCase(actions.updateSelectedCard, (state, {payload}) => {
      state.selectedCard = payload;
    })
    // What was known before may no longer hold.
    .addCase(actions.setErrorMessage, (state, {payload}) => {
      state.payload = null;
      state.errorMessage = payload;
    });
});
