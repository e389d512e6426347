import {createAction} from '@reduxjs/toolkit';

/** A press on a button from the back end that no component handles itself. */
export const clickedServerDrivenCta = createAction<{type: string; payload?: string | null}>(
  'serverDrivenCta/CLICKED_CTA',
);

// Actions for other features. They are declared here, so that those needn't be imported.

export const sendVerificationEmail = createAction('emailEdit/RESEND_VERIFICATION_EMAIL');

export const getPastPayment = createAction<string>('directLoan/GET_PAST_PAYMENT');
export const getUpcomingPayment = createAction<string>('directLoan/GET_UPCOMING_PAYMENT');

export const setSelectedTransaction = createAction<null>('useEverywhere/SET_SELECTED_TRANSACTION');
export const getTransactionDetails = createAction<string>('useEverywhere/GET_TRANSACTION_DETAILS');
export const getStatementDetails = createAction<string>('useEverywhere/GET_STATEMENT_DETAILS');
export const getStatementDetailsV2 = createAction<string>('useEverywhere/GET_STATEMENT_DETAILS_V2');
export const getPaymentOptions = createAction<string>('useEverywhere/GET_PAYMENT_OPTIONS');
export const getLoanDetails = createAction<string>('useEverywhere/GET_LOAN_DETAILS');
