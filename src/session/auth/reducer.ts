import {createReducer} from '@reduxjs/toolkit';
import type {AuthAction} from '#/api/types/session';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import * as actions from './actions';

interface AuthState {
  errorMessage: string | null;
  appBundleVersion: string | null;
  hasLoadedStoredAccessToken: boolean;
  accessToken: string | null;
  authAction: AuthAction | null;
  isLoggingOut: boolean;
  isDeletingAccount: boolean;
  privateKey: string | null;
  pinHash: string | null;
  lastVerifiedPin: number | null;
  mustVerifyPin: boolean;
  temporaryUserUuid: string | null;
  advertisingId: string | null;
}

declare module '#/core/state' {
  interface RootState {
    auth: AuthState;
  }
}

const initialState: AuthState = {
  errorMessage: null,
  appBundleVersion: null,
  hasLoadedStoredAccessToken: false,
  accessToken: null,
  authAction: null,
  isLoggingOut: false,
  isDeletingAccount: false,
  privateKey: null,
  pinHash: null,
  lastVerifiedPin: null,
  mustVerifyPin: true,
  temporaryUserUuid: null,
  advertisingId: null,
};

export const authReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setCredentials, (state, {payload}) => {
      state.accessToken = payload.accessToken;
      state.authAction = payload.authAction;
    })
    .addCase(actions.logout, state => {
      state.isLoggingOut = true;
    })
    .addCase(actions.setIsDeletingAccount, (state, {payload}) => {
      state.isDeletingAccount = payload;
    })
    .addCase(actions.logOutRequestCompleted, state => {
      state.isLoggingOut = false;
      state.accessToken = null;
      state.authAction = null;
      state.pinHash = null;
    })
    .addCase(actions.hasLoadedStoredToken, state => {
      state.hasLoadedStoredAccessToken = true;
    })
    .addCase(actions.appBundleVersion, (state, {payload}) => {
      state.appBundleVersion = payload;
    })
    .addCase(actions.addAdvertisingId, (state, {payload}) => {
      state.advertisingId = payload;
    })
    .addCase(actions.gotNewPinHash, (state, {payload}) => {
      state.pinHash = payload;
    })
    .addCase(actions.loadedPinHash, (state, {payload}) => {
      state.pinHash = payload;
    })
    .addCase(actions.gotPinErrorMessage, (state, {payload}) => {
      state.errorMessage = payload;
    })
    .addCase(actions.resetPinErrorMessage, state => {
      state.errorMessage = null;
    })
    .addCase(actions.pinVerificationRequired, state => {
      state.mustVerifyPin = true;
    })
    .addCase(actions.setTemporaryUuid, (state, {payload}) => {
      state.temporaryUserUuid = payload;
    })
    .addCase(verifiedLockScreenPin, state => {
      state.mustVerifyPin = false;
      state.lastVerifiedPin = Date.now();
    });
});
