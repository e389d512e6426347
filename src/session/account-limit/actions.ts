import {createAction} from '@reduxjs/toolkit';

export interface AccountLimitAmount {
  label: string;
  amount: string;
}

export interface AccountLevel {
  title: string;
  balanceLimit: AccountLimitAmount;
  transactionLimit: AccountLimitAmount;
  footer?: string;
  status: 'ACTIVE' | 'SELECTED' | 'DISABLED';
  action?: {type: 'WHATSAPP_SUPPORT' | 'VERIFY_IDENTITY'; label: string};
}

export type VerificationFlowType = 'FROM_BLOCKING_SCREEN' | 'WITH_CONFIRMATION_SCREEN';

// Nothing fetches the account levels yet. Once `accountLimitGetLevels` is dispatched, `AccountLimitScreen`
// lists them.
export const accountLimitGetLevels = createAction<{
  userUuid: string;
  accountLevels: AccountLevel[];
}>('accountLimit/GET_LEVELS');
export const accountLimitGetLevelsError = createAction<unknown>('accountLimit/GET_LEVELS_ERROR');
export const accountLimitLaunchVerifyIdentity = createAction<VerificationFlowType>(
  'accountLimit/LAUNCH_VERIFY_IDENTITY',
);
/** The user has closed the identity verification that they had opened from the blocking screen. */
export const accountLimitLeaveBlockingVerify = createAction('accountLimit/LEAVE_BLOCKING_VERIFY');
/** The user has sent everything that the back end needs to verify their identity. */
export const accountLimitCompleteBlockingVerify = createAction(
  'accountLimit/COMPLETE_BLOCKING_VERIFY',
);
