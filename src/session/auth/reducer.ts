import {createReducer} from '@reduxjs/toolkit';
import type {AuthAction} from '#/api/types/session';
import {setField, setFieldTo} from '#/core/setField';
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
    .addCase(actions.logout, setFieldTo('isLoggingOut', true))
    .addCase(actions.setIsDeletingAccount, setField('isDeletingAccount'))
    .addCase(actions.logOutRequestCompleted, state => {
      state.isLoggingOut = false;
      state.accessToken = null;
      state.authAction = null;
      state.pinHash = null;
    })
    .addCase(actions.hasLoadedStoredToken, setFieldTo('hasLoadedStoredAccessToken', true))
    .addCase(actions.appBundleVersion, setField('appBundleVersion'))
    .addCase(actions.addAdvertisingId, setField('advertisingId'))
    .addCase(actions.gotNewPinHash, setField('pinHash'))
    .addCase(actions.loadedPinHash, setField('pinHash'))
    .addCase(actions.gotPinErrorMessage, setField('errorMessage'))
    .addCase(actions.resetPinErrorMessage, setFieldTo('errorMessage', null))
    .addCase(actions.pinVerificationRequired, setFieldTo('mustVerifyPin', true))
    .addCase(actions.setTemporaryUuid, setField('temporaryUserUuid'))
    .addCase(verifiedLockScreenPin, state => {
      state.mustVerifyPin = false;
      state.lastVerifiedPin = Date.now();
    });
});
