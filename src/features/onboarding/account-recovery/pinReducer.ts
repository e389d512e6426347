import {createReducer} from '@reduxjs/toolkit';
import {setField, setFieldTo} from '#/core/setField';
import {translate} from '#/localisation/i18n';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {createVerificationCode} from '../phone-verification/actions';
import * as actions from './actions';

interface AccountRecoveryPinState {
  firstPin: string;
  secondPin: string;
  isAwaitingNetworkRequest: boolean;
  /** The second PIN differed from the first. */
  message: string;
}

declare module '#/core/state' {
  interface RootState {
    accountRecoveryPin: AccountRecoveryPinState;
  }
}

const initialState: AccountRecoveryPinState = {
  firstPin: '',
  secondPin: '',
  isAwaitingNetworkRequest: false,
  message: '',
};

export const accountRecoveryPinReducer = createReducer(initialState, builder => {
  builder
    .addCase(createVerificationCode, () => initialState)
    .addCase(actions.updatedFirstPin, (state, {payload}) => {
      state.firstPin = payload;
      state.message = '';
    })
    .addCase(actions.updatedSecondPin, setField('secondPin'))
    .addCase(actions.clearPinsOnErrorAction, state => {
      state.secondPin = '';
      state.message = translate('onboarding_code_prompt_error');
    })
    .addCase(actions.resetPinCollectionAction, state => {
      state.firstPin = '';
      state.secondPin = '';
      state.message = '';
    })
    .addCase(startBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', true))
    .addCase(finishBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', false));
});
