import {createReducer, isAnyOf} from '@reduxjs/toolkit';
import {reset} from '#/session/featureActions';
import {createVerificationCode} from '../phone-verification/actions';
import {loginError, pinChanged} from './actions';

interface PinLoginState {
  pinCode: string;
}

declare module '#/core/state' {
  interface RootState {
    pinLogin: PinLoginState;
  }
}

const initialState: PinLoginState = {pinCode: ''};

export const pinLoginReducer = createReducer(initialState, builder => {
  builder
    .addCase(pinChanged, (_state, {payload}) => ({pinCode: payload}))
    .addMatcher(isAnyOf(reset, createVerificationCode, loginError), () => initialState);
});
