import {createAction} from '@reduxjs/toolkit';

export const updatedPin = createAction<string>('lockScreen/UPDATED_PIN');
export const completedPinEntry = createAction<string>('lockScreen/COMPLETED_PIN_ENTRY');
export const verifiedLockScreenPin = createAction('lockScreen/VERIFIED_PIN');
/**
 * Clears the entered PIN and shows that it is wrong. If there is a payload, that message is shown instead.
 */
export const incorrectPinAttempt = createAction<string | undefined>(
  'lockScreen/INCORRECT_PIN_ATTEMPT',
);
