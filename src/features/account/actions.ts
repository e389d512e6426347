import {createAction} from '@reduxjs/toolkit';
import type {AccountDetails, CreditPotentialDetails, StatusDetails} from '#/api/types/account';

export {getAccountDetails, getUserVerificationStatus} from '#/session/featureActions';

export type AccountRecord = 'details' | 'statusDetails' | 'creditPotentialDetails';

// Requests: the saga answers them.
/** Fetches the way to VIP, and what VIP gives. */
export const getUserStatusDetails = createAction('account/GET_USER_STATUS_DETAILS');
/** Fetches how the credit has grown, and how it could. */
export const getCreditPotentialDetails = createAction('account/GET_CREDIT_POTENTIAL_DETAILS');
/** Gives the app other colours. The payload is the `uuid` of a theme. */
export const updateAppTheme = createAction<string>('account/UPDATE_APP_THEME');
export const launchPersonalInfoAction = createAction('account/LAUNCH_PERSONAL_INFO');
export const deleteAccount = createAction('account/DELETE_ACCOUNT');

// What the slice keeps.
export const updateAccountDetails = createAction<AccountDetails>('account/UPDATE_DETAILS');
export const updateStatusDetails = createAction<StatusDetails>('account/UPDATE_STATUS_DETAILS');
export const updateCreditPotentialDetails = createAction<CreditPotentialDetails>(
  'account/UPDATE_CREDIT_POTENTIAL_DETAILS',
);
/** The theme is being changed. */
export const updateLoadingRequest = createAction<boolean>('account/UPDATE_LOADING_REQUEST');
/** Why one of the records above could not be fetched. */
export const setErrorMessage = createAction<{record: AccountRecord; message: string}>(
  'account/SET_ERROR_MESSAGE',
);
