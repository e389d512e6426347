import {createAction} from '@reduxjs/toolkit';

export const updatedPin = createAction<string>('lockScreen/UPDATED_PIN');
export const completedPinEntry = createAction<string>('lockScreen/COMPLETED_PIN_ENTRY');
export const verifiedLockScreenPin = createAction('lockScreen/VERIFIED_PIN');
/** Clears the PIN. The payload is a message that replaces the one for a wrong PIN. */
export const incorrectPinAttempt = createAction<string | undefined>(
  'lockScreen/INCORRECT_PIN_ATTEMPT',
);
