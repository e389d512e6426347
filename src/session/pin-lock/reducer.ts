import {createReducer} from '@reduxjs/toolkit';
import {translate} from '#/localisation/i18n';
import {pinVerificationRequired} from '#/session/auth/actions';
import {incorrectPinAttempt, updatedPin} from './actions';

export interface LockScreenState {
  errorMessage: string | null;
  pinCode: string;
}

declare module '#/core/state' {
  interface RootState {
    lockScreen: LockScreenState;
  }
}

const initialState: LockScreenState = {errorMessage: null, pinCode: ''};

export const lockScreenReducer = createReducer(initialState, builder => {
  builder
    .addCase(updatedPin, (state, {payload}) => {
      state.pinCode = payload;
    })
    .addCase(incorrectPinAttempt, () => ({
      errorMessage: translate('pin_entry_incorrect_pin'),
      pinCode: '',
    }))
    .addCase(pinVerificationRequired, () => initialState);
});
