import {createAction} from '@reduxjs/toolkit';

export const updatedPin = createAction<string>('lockScreen/UPDATED_PIN');
export const completedPinEntry = createAction<string>('lockScreen/COMPLETED_PIN_ENTRY');
export const verifiedLockScreenPin = createAction('lockScreen/VERIFIED_PIN');
export const incorrectPinAttempt = createAction('lockScreen/INCORRECT_PIN_ATTEMPT');
