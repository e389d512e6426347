import {createReducer} from '@reduxjs/toolkit';
import {setField, setFieldTo} from '#/core/setField';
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
};

export const accountRecoveryPinReducer = createReducer(initialState, builder => {
  builder
    .addCase(createVerificationCode, () => initialState)
    .addCase(actions.updatedFirstPin, setField('firstPin'))
    .addCase(actions.updatedSecondPin, setField('secondPin'))
    .addCase(startBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', true))
    .addCase(finishBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', false))
    .addCase(actions.clearPinsOnErrorAction, setFieldTo('secondPin', ''))
    .addCase(actions.resetPinCollectionAction, state => ({...state, firstPin: '', secondPin: ''}));
});
