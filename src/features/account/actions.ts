import {createAction} from '@reduxjs/toolkit';

/** Fetches what the account tab shows. */
export const getAccountDetails = createAction('account/GET_ACCOUNT_DETAILS');
