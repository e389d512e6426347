import {createAction} from '@reduxjs/toolkit';

export const updatedPin = createAction<string>('lockScreen/UPDATED_PIN');
export const completedPinEntry = createAction<string>('lockScreen/COMPLETED_PIN_ENTRY');
export const verifiedLockScreenPin = createAction('lockScreen/VERIFIED_PIN');
/** Clears the entered PIN and shows an error. Without a payload, the error says that the PIN is wrong. */
export const incorrectPinAttempt = createAction<string | undefined>(
  'lockScreen/INCORRECT_PIN_ATTEMPT',
);
