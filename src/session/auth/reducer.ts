import {createReducer} from '@reduxjs/toolkit';
import type {AuthAction} from '#/api/types/session';
import {keep, set} from '#/core/keep';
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
    .addCase(actions.logout, set('isLoggingOut', true))
    .addCase(actions.setIsDeletingAccount, keep('isDeletingAccount'))
    .addCase(actions.logOutRequestCompleted, state => {
      state.isLoggingOut = false;
      state.accessToken = null;
      state.authAction = null;
      state.pinHash = null;
    })
    .addCase(actions.hasLoadedStoredToken, set('hasLoadedStoredAccessToken', true))
    .addCase(actions.appBundleVersion, keep('appBundleVersion'))
    .addCase(actions.addAdvertisingId, keep('advertisingId'))
    .addCase(actions.gotNewPinHash, keep('pinHash'))
    .addCase(actions.loadedPinHash, keep('pinHash'))
    .addCase(actions.gotPinErrorMessage, keep('errorMessage'))
    .addCase(actions.resetPinErrorMessage, set('errorMessage', null))
    .addCase(actions.pinVerificationRequired, set('mustVerifyPin', true))
    .addCase(actions.setTemporaryUuid, keep('temporaryUserUuid'))
    .addCase(verifiedLockScreenPin, state => {
      state.mustVerifyPin = false;
      state.lastVerifiedPin = Date.now();
    });
});
