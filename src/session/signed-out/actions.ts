import {createAction} from '@reduxjs/toolkit';

export const startBlockingNetworkRequest = createAction('onboarding/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('onboarding/NETWORK_REQUEST_FINISH');
export const setErrorMessage = createAction<{screen: string; errorMessage: string}>(
  'onboarding/SET_ERROR_MESSAGE',
);
export const clearErrorMessage = createAction('onboarding/CLEAR_ERROR_MESSAGES');
/** The user has chosen on the start screen to sign in (true) or to sign up (false). */
export const isSigningIn = createAction<boolean>('signup/IS_SIGNING_IN');
