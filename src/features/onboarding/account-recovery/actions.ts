import {createAction} from '@reduxjs/toolkit';
import type {supportType} from './supportType';

export const updateDescriptionAction = createAction<string>('accountRecovery/UPDATE_DESCRIPTION');
/** Stores the text of the code field, including its hyphen. */
export const updateEmailVerificationCodeAction = createAction<string>(
  'accountRecovery/UPDATE_EMAIL_VERIFICATION_CODE',
);
export const submitEmailVerificationAction = createAction(
  'accountRecovery/SUBMIT_EMAIL_VERIFICATION',
);
export const submitEmailVerificationActionPin = createAction(
  'accountRecovery/SUBMIT_EMAIL_VERIFICATION_PIN',
);
export const updateSupportReasonAction = createAction<supportType>(
  'accountzrecovery/UPDATE_SUPPORT_REASON',
);
export const updateRecoveryFlowAction = createAction<boolean>(
  'accountRecovery/UPDATE_RECOVERY_FLOW',
);

export const startPhoneRecovery = createAction('accountRecovery/START_PHONE_RECOVERY');
export const createCodeForNewPhone = createAction('accountRecovery/CREATE_CODE_FOR_NEW_PHONE');
export const createCodeForNewPhoneV2 = createAction('accountRecovery/CREATE_CODE_FOR_NEW_PHONE_V2');
export const confirmCodeForNewPhone = createAction('accountRecovery/CONFIRM_CODE_FOR_NEW_PHONE');
export const confirmCodeForNewPhoneV2 = createAction(
  'accountRecovery/CONFIRM_CODE_FOR_NEW_PHONE_V2',
);
export const accountRecoveryLogin = createAction('accountRecovery/ACCOUNT_RECOVERY_LOGIN');

export const updatedFirstPin = createAction<string>('accountRecovery/UPDATED_FIRST_PIN');
export const updatedSecondPin = createAction<string>('accountRecovery/UPDATED_SECOND_PIN');
export const completedPinEntry = createAction('accountRecovery/COMPLETED_PIN_ENTRY');
/** Clears the repetition of the new PIN, because they differ. */
export const clearPinsOnErrorAction = createAction('accountRecovery/CLEAR_PINS_ON_ERROR_ACTION');
export const resetPinCollectionAction = createAction('accountRecovery/RESET_PIN_COLLECTION_ACTION');

/** Appends the payload to the card number. No screen offers account recovery by card number yet. */
export const updateCardNumberAction = createAction<string>('accountRecovery/UPDATE_CARD_NUMBER');
export const deleteCardNumberAction = createAction('accountRecovery/DELETE_CARD_NUMBER');

/** Stores whether the user recovers the account by verifying their identity. */
export const updateIsAccountRecoveryWithIDVAction = createAction<boolean>(
  'accountRecovery/UPDATE_IS_WITH_IDV',
);
export const updateIsIDVPinRecoveryAction = createAction<boolean>(
  'accountRecovery/UPDATE_IS_PIN_IDV_RECOVERY',
);
export const updateAccountRecoveryWithIDVMaskedEmail = createAction<string>(
  'accountRecovery/UPDATE_MASKED_EMAIL',
);
export const updateAccountRecoveryWithIDVNewEmail = createAction<string>(
  'accountRecovery/UPDATE_NEW_EMAIL',
);
export const updateAccountRecoveryWithIDVNewPIN = createAction<string>(
  'accountRecovery/UPDATE_NEW_PIN',
);
export const updateAccountRecoveryWithIDVNewPhoneNumber = createAction<string>(
  'accountRecovery/UPDATE_NEW_PHONE_NUMBER',
);
