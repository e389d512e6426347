import {createAction} from '@reduxjs/toolkit';

export const login = createAction<string>('pinLogin/SUBMIT_LOGIN');
export const pinChanged = createAction<string>('pinLogin/PIN_CHANGED');
/** Clears the typed PIN after a failed sign-in. */
export const loginError = createAction('pinLogin/ERROR');
export const recoverLogin = createAction('pinLogin/RECOVER_LOGIN');
export const getCurpARWithIDV = createAction('pinLogin/RECOVERY_V2_CURP_EXISTS');
export const draftCredentialsAction = createAction(
  'pinLogin/RECOVERY_V2_DRAFT_CREDENTIALS_FOR_PHONE',
);
export const getAccountRecoveryValidTokenAction = createAction(
  'pinLogin/RECOVERY_V2_GET_VALID_AUTH_TOKEN_FROM_LOGIN',
);
