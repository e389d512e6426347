import {createReducer} from '@reduxjs/toolkit';
import {setField, setFieldTo} from '#/core/setField';
import {translate} from '#/localisation/i18n';
import {pinVerificationRequired} from '#/session/auth/actions';
import {completedPinEntry, incorrectPinAttempt, updatedPin, verifiedLockScreenPin} from './actions';

interface LockScreenState {
  errorMessage: string | null;
  pinCode: string;
  /** Whether a complete PIN is being checked. */
  isChecking: boolean;
}

declare module '#/core/state' {
  interface RootState {
    lockScreen: LockScreenState;
  }
}

const initialState: LockScreenState = {errorMessage: null, pinCode: '', isChecking: false};

export const lockScreenReducer = createReducer(initialState, builder => {
  builder
    .addCase(updatedPin, setField('pinCode'))
    .addCase(completedPinEntry, setFieldTo('isChecking', true))
    .addCase(verifiedLockScreenPin, () => initialState)
    .addCase(incorrectPinAttempt, (_state, {payload}) => ({
      errorMessage: payload ?? translate('pin_entry_incorrect_pin'),
      pinCode: '',
      isChecking: false,
    }))
    .addCase(pinVerificationRequired, () => initialState);
});
