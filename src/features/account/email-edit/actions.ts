import {createAction} from '@reduxjs/toolkit';

export const updateEditedEmailAction = createAction<string>('emailEdit/UPDATE_EDITED_EMAIL');
export const submitEmailAction = createAction('emailEdit/SUBMIT_EMAIL');
export const updateEmailAction = createAction<string>('emailEdit/UPDATE_EMAIL');
export const emailError = createAction<string>('emailEdit/REQUEST_ERROR');
/** Resends the e-mail that verifies the address. */
export const sendVerificationEmailAction = createAction('emailEdit/RESEND_VERIFICATION_EMAIL');

export const startBlockingNetworkRequestAction = createAction('emailEdit/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequestAction = createAction('emailEdit/NETWORK_REQUEST_FINISH');
