import {createReducer} from '@reduxjs/toolkit';
import {setFieldTo} from '#/core/setField';
import {
  finishBlockingNetworkRequest,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {createVerificationCode} from '../phone-verification/actions';
import {deleteCardNumberAction, updateCardNumberAction} from './actions';

interface AccountRecoveryCardState {
  cardNumber: string;
  isAwaitingNetworkRequest: boolean;
  message: string;
}

declare module '#/core/state' {
  interface RootState {
    accountRecoveryCard: AccountRecoveryCardState;
  }
}

const initialState: AccountRecoveryCardState = {
  cardNumber: '',
  isAwaitingNetworkRequest: false,
  message: '',
};

/** Stores the card number for account recovery by card number. No screen offers that yet. */
export const accountRecoveryCardReducer = createReducer(initialState, builder => {
  builder
    .addCase(createVerificationCode, () => initialState)
    .addCase(updateCardNumberAction, (state, {payload}) => {
      state.cardNumber += payload;
    })
    .addCase(deleteCardNumberAction, state => {
      state.cardNumber = state.cardNumber.slice(0, -1);
    })
    .addCase(startBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', true))
    .addCase(finishBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', false));
});
