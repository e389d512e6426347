import {createAction} from '@reduxjs/toolkit';

export const updatedPin = createAction<string>('lockScreen/UPDATED_PIN');
export const completedPinEntry = createAction<string>('lockScreen/COMPLETED_PIN_ENTRY');
export const verifiedLockScreenPin = createAction('lockScreen/VERIFIED_PIN');
/** The digits go. The payload takes the place of the words for a wrong PIN. */
export const incorrectPinAttempt = createAction<string | undefined>(
  'lockScreen/INCORRECT_PIN_ATTEMPT',
);
