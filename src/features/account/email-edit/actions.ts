import {createAction} from '@reduxjs/toolkit';

export const updateEditedEmailAction = createAction<string>('emailEdit/UPDATE_EDITED_EMAIL');
/** Saves the address in the form. */
export const submitEmailAction = createAction('emailEdit/SUBMIT_EMAIL');
/** The address that was saved. */
export const updateEmailAction = createAction<string>('emailEdit/UPDATE_EMAIL');
/** Takes the message that says why it was not saved. */
export const emailError = createAction<string>('emailEdit/REQUEST_ERROR');
/** Resends the e-mail that confirms an address. */
export const sendVerificationEmailAction = createAction('emailEdit/RESEND_VERIFICATION_EMAIL');

export const startBlockingNetworkRequestAction = createAction('emailEdit/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequestAction = createAction('emailEdit/NETWORK_REQUEST_FINISH');
