import {createAction} from '@reduxjs/toolkit';
import type {AccountDetails, CreditPotentialDetails, StatusDetails} from '#/api/types/account';

export {getAccountDetails, getUserVerificationStatus} from '#/session/featureActions';

/** Fetches the user's progress towards VIP membership, and its benefits. */
export const getUserStatusDetails = createAction('account/GET_USER_STATUS_DETAILS');
/** Fetches how the credit limit has grown, and how it could grow further. */
export const getCreditPotentialDetails = createAction('account/GET_CREDIT_POTENTIAL_DETAILS');
/** Changes the app's colours. The payload is the `uuid` of a theme. */
export const updateAppTheme = createAction<string>('account/UPDATE_APP_THEME');
export const launchPersonalInfoAction = createAction('account/LAUNCH_PERSONAL_INFO');
export const deleteAccount = createAction('account/DELETE_ACCOUNT');

export const updateAccountDetails = createAction<AccountDetails>('account/UPDATE_DETAILS');
export const updateStatusDetails = createAction<StatusDetails>('account/UPDATE_STATUS_DETAILS');
export const updateCreditPotentialDetails = createAction<CreditPotentialDetails>(
  'account/UPDATE_CREDIT_POTENTIAL_DETAILS',
);
/** Sets the flag that is true while the theme is being changed. */
export const updateLoadingRequest = createAction<boolean>('account/UPDATE_LOADING_REQUEST');
