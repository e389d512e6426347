import {createAction} from '@reduxjs/toolkit';

export const updateCurp = createAction<string>('mobileVerification/UPDATE_CURP');
export const updatePin = createAction<string>('mobileVerification/UPDATE_PIN');
export const updatePhoneNumber = createAction<string>('mobileVerification/UPDATE_PHONE_NUMBER');
/** Like `updatePhoneNumber`, for signed-in users who change their number. */
export const updatePhoneNumberWhileLoggedIn = createAction<string>(
  'phoneNumberUpdate/UPDATE_PHONE_WHILE_LOGGED_IN',
);
export const updateVerificationCode = createAction<string>(
  'mobileVerification/UPDATE_VERIFICATION_CODE',
);
export const submitVerificationCode = createAction('mobileVerification/SUBMIT_VERIFICATION_CODE');
export const completedMobileVerification = createAction('mobileVerification/COMPLETED');
/** Stores whether the user requests the next code because they have forgotten their PIN. */
export const updatePinRecoveryStart = createAction<boolean>(
  'mobileVerification/UPDATE_PIN_RECOVERY_START',
);

/**
 * Requests a code for the typed phone number. If the payload is true, only as a text message, and not by
 * WhatsApp.
 */
export const createVerificationCode = createAction<boolean>(
  'mobileVerification/CREATE_VERIFICATION_CODE',
);
/** A code was sent. The payload is true for a text message, and false for WhatsApp. */
export const sentVerificationCode = createAction<boolean>('mobileVerification/SENT_CODE');
