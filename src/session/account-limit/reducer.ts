import {createReducer} from '@reduxjs/toolkit';
import {accountLimitExceededError} from '#/api/gateActions';
import {setFieldTo} from '#/core/setField';
import {translate} from '#/localisation/i18n';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import * as actions from './actions';

interface AccountLimitState {
  userUuid: string | null;
  accountLevels: actions.AccountLevel[] | null;
  accountLevelsError: unknown;
  exceedLimit: boolean;
  canVerify: boolean;
  message: string;
  verificationFlowType: actions.VerificationFlowType | null;
  /** Whether the user is verifying their identity after the account's limit was exceeded. */
  isVerifying: boolean;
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
  isVerifying: false,
};

export const accountLimitReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.accountLimitGetLevels, (state, {payload}) => ({...state, ...payload}))
    .addCase(actions.accountLimitGetLevelsError, (state, {payload}) => ({
      ...state,
      accountLevelsError: payload,
    }))
    .addCase(accountLimitExceededError, (state, {payload: {canVerify, message, userUuid}}) => {
      state.exceedLimit = true;
      state.userUuid = userUuid;
      // Don't ask users to verify their identity while they are doing it.
      if (!state.isVerifying) {
        state.canVerify = canVerify;
        state.message = message;
      }
    })
    .addCase(actions.accountLimitLaunchVerifyIdentity, (state, {payload}) => {
      state.verificationFlowType = payload;
      state.isVerifying = payload === 'FROM_BLOCKING_SCREEN';
    })
    .addCase(actions.accountLimitLeaveBlockingVerify, setFieldTo('isVerifying', false))
    .addCase(actions.accountLimitCompleteBlockingVerify, state => {
      state.canVerify = false;
      state.message = translate('kyc_verifiy_blocking_success');
    })
    .addCase(gotBootstrapResponse, (state, {payload}) => {
      state.userUuid = payload.user?.uuid ?? null;
      // This response shows that the back end accepts requests again. So the blocking screen isn't needed any
      // more.
      if (state.verificationFlowType === 'FROM_BLOCKING_SCREEN') {
        state.exceedLimit = false;
        state.verificationFlowType = null;
      }
    });
});
