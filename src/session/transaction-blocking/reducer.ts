import {createReducer} from '@reduxjs/toolkit';
import type {ActiveTransactionBlockingAction} from '#/api/types/transactionBlocking';
import {setField} from '#/core/setField';
import * as actions from './actions';

/** Whether the code is sent by e-mail or by text message. */
type TransactionBlockingActionStateAction = 'EMAIL_OTP' | 'MOBILE_OTP';

export interface TransactionBlockingActionState
  extends Pick<
    ActiveTransactionBlockingAction,
    'uuid' | 'cooldown' | 'cooldownStartAt' | 'cooldownRemaining'
  > {
  action?: TransactionBlockingActionStateAction;
  showCooldownSheet: boolean;
  loading: boolean;
  codeVerificationSucceeded: boolean;
  errorMessage: string;
}

declare module '#/core/state' {
  interface RootState {
    transactionBlockingAction: TransactionBlockingActionState;
  }
}

const initialState: TransactionBlockingActionState = {
  uuid: '',
  showCooldownSheet: false,
  loading: false,
  codeVerificationSucceeded: false,
  errorMessage: '',
};

export const transactionBlockingActionReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setTransactionBlockingActionState, (state, {payload}) => {
      const {uuid, action, cooldown, cooldownStartAt, cooldownRemaining} = payload;
      const hasCode = action === 'EMAIL_OTP' || action === 'MOBILE_OTP';
      Object.assign(state, {uuid, cooldown, cooldownStartAt, cooldownRemaining});
      state.action = hasCode ? action : undefined;
      // An earlier code may have been accepted after its screen was closed. Without this reset, the screen
      // for the new code would close at once.
      state.codeVerificationSucceeded = false;
    })
    .addCase(actions.setTransactionBlockingActionShowCooldownScreen, setField('showCooldownSheet'))
    .addCase(
      actions.setTransactionBlockingActionVerificationSucceeded,
      setField('codeVerificationSucceeded'),
    )
    .addCase(actions.setTransactionBlockingActionLoading, setField('loading'))
    .addCase(actions.setTransactionBlockingActionErrorMessage, setField('errorMessage'))
    .addCase(actions.reinitTransactionBlockingActionState, () => initialState);
});
