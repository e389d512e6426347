import {createReducer} from '@reduxjs/toolkit';
import type {LateFeeProtectionDetails, PaymentCard} from '#/api/types/payments';
import {setField} from '#/core/setField';
import * as actions from './actions';

interface LateFeeProtectionState {
  /** Whether a request that changes late-fee protection is pending. */
  isLoading: boolean;
  payload: LateFeeProtectionDetails | null;
  selectedCard: PaymentCard | null;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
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
};

export const lateFeeProtectionReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.updateIsLoading, setField('isLoading'))
    .addCase(actions.updatePayload, setField('payload'))
    .addCase(actions.updateSelectedCard, setField('selectedCard'))
    .addCase(actions.changedProtection, (state, {payload}) => {
      if (state.payload) {
        state.payload = {...state.payload, selectedCard: null, ...payload};
      }
    });
});
