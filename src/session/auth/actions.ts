import {createAction} from '@reduxjs/toolkit';
import type {AuthAction} from '#/api/types/session';

export interface Credentials {
  accessToken: string;
  authAction: AuthAction;
}

export const appStarted = createAction('auth/APP_STARTED');
/** Changes the credentials in the store only. To write them to the device too, dispatch `updateAuthState`. */
export const setCredentials =
  createAction<{[Member in keyof Credentials]: Credentials[Member] | null}>('auth/SET_CREDENTIALS');
export const updateAuthState = createAction<Credentials>('auth/UPDATE_AUTH_STATE');
export const logOutRequestCompleted = createAction('auth/LOG_OUT_REQUEST_COMPLETED');
export const logout = createAction('auth/LOGOUT');
export const setIsDeletingAccount = createAction<boolean>('auth/SET_IS_DELETING_ACCOUNT');
export const hasLoadedStoredToken = createAction('auth/HAS_LOADED_STORED_TOKEN');
export const setFirebaseProperties = createAction('auth/SET_FIREBASE_PROPERTIES');
export const appBundleVersion = createAction<string>('auth/APP_BUNDLE_VERSION');
export const getDeviceLocationDetails = createAction('auth/GET_DEVICE_LOCATION_DETAILS');
export const addAdvertisingId = createAction<string>('auth/SET_ADVERTISING_ID');
export const loggedIn = createAction('auth/LOGGED_IN');
export const resumedSession = createAction('auth/RESUMED_SESSION');
export const gotNewPinHash = createAction<string>('auth/GOT_NEW_PIN_HASH');
export const gotPinErrorMessage = createAction<string>('auth/PIN_ERROR_MESSAGE');
export const resetPinErrorMessage = createAction('auth/RESET_PIN_ERROR_MESSAGE');
export const loadedPinHash = createAction<string>('auth/LOADED_PIN_HASH');
/** Locks the app. Nothing dispatches this action yet, because the app is only locked at its start. */
export const pinVerificationRequired = createAction('auth/PIN_VERIFICATION_REQUIRED');
export const setTemporaryUuid = createAction<string>('auth/SET_TEMPORARY_UUID');
