import {createReducer} from '@reduxjs/toolkit';
import {fraud} from '#/api/gateActions';

interface FraudState {
  shouldContactSupport: boolean;
  message: string | null;
}

declare module '#/core/state' {
  interface RootState {
    fraud: FraudState;
  }
}

const initialState: FraudState = {shouldContactSupport: false, message: null};

export const fraudReducer = createReducer(initialState, builder => {
  builder.addCase(fraud, (_state, {payload}) => ({
    shouldContactSupport: true,
    message: payload.getMessage(),
  }));
});
