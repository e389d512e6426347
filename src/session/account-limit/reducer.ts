import {createReducer} from '@reduxjs/toolkit';
import {accountLimitExceededError} from '#/api/gateActions';
import {translate} from '#/localisation/i18n';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import * as actions from './actions';

export interface AccountLimitState {
  userUuid: string | null;
  accountLevels: actions.AccountLevel[] | null;
  accountLevelsError: unknown;
  exceedLimit: boolean;
  canVerify: boolean;
  message: string;
  verificationFlowType: actions.VerificationFlowType | null;
}

declare module '#/core/state' {
  interface RootState {
    accountLimit: AccountLimitState;
  }
}

const initialState: AccountLimitState = {
  userUuid: null,
  accountLevels: null,
  accountLevelsError: null,
  exceedLimit: false,
  canVerify: false,
  message: '',
  verificationFlowType: null,
};

export const accountLimitReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.accountLimitGetLevels, (state, {payload}) => ({...state, ...payload}))
    .addCase(actions.accountLimitGetLevelsError, (state, {payload}) => ({
      ...state,
      accountLevelsError: payload,
    }))
    .addCase(accountLimitExceededError, (state, {payload: {canVerify, message, userUuid}}) => ({
      ...state,
      exceedLimit: true,
      canVerify,
      message,
      userUuid,
    }))
    .addCase(actions.accountLimitLaunchVerifyIdentity, (state, {payload}) => {
      state.verificationFlowType = payload;
      // The verification opens in the navigator that the gate covers. A later refusal raises the
      // gate again.
      if (payload === 'FROM_BLOCKING_SCREEN') {
        state.exceedLimit = false;
      }
    })
    .addCase(actions.accountLimitCompleteBlockingVerify, state => {
      state.canVerify = false;
      state.message = translate('kyc_verifiy_blocking_success');
    })
    .addCase(gotBootstrapResponse, (state, {payload}) => {
      state.userUuid = payload.user?.uuid ?? null;
    });
});
