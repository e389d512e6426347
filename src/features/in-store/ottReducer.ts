import {createReducer} from '@reduxjs/toolkit';
import {setMerchantUuid} from './actions';

/** A purchase that is paid with a one-time card. */
export interface OttState {
  merchantUuid: string;
}

declare module '#/core/state' {
  interface RootState {
    ott: OttState;
  }
}

const initialState: OttState = {merchantUuid: ''};

export const ottReducer = createReducer(initialState, builder => {
  builder.addCase(setMerchantUuid, (_state, {payload}) => ({
    ...initialState,
    merchantUuid: payload,
  }));
});
