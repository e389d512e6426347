import {createReducer} from '@reduxjs/toolkit';
import {PIN_LENGTH} from '#/components/pin/pinKeys';
import {gotNewPinHash} from '#/session/auth/actions';
import * as actions from './actions';

interface UpdatePinState {
  oldPin: string;
  newPin: string;
  /** True until both the old and the new PIN are complete. */
  disabled: boolean;
  isAwaitingNetworkRequest: boolean;
}

declare module '#/core/state' {
  interface RootState {
    updatePin: UpdatePinState;
  }
}

const initialState: UpdatePinState = {
  oldPin: '',
  newPin: '',
  disabled: true,
  isAwaitingNetworkRequest: false,
};

const updateDisabled = (state: UpdatePinState): UpdatePinState => ({
  ...state,
  disabled: state.oldPin.length !== PIN_LENGTH || state.newPin.length !== PIN_LENGTH,
});

const clearPins = ({isAwaitingNetworkRequest}: UpdatePinState): UpdatePinState => ({
  ...initialState,
  isAwaitingNetworkRequest,
});

export const updatePinReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.updateOldPinAction, (state, {payload}) =>
      updateDisabled({...state, oldPin: payload}),
    )
    .addCase(actions.updateNewPinAction, (state, {payload}) =>
      updateDisabled({...state, newPin: payload}),
    )
    .addCase(gotNewPinHash, clearPins)
    .addCase(actions.forgetPins, clearPins)
    .addCase(actions.startBlockingNetworkRequestAction, state => {
      state.isAwaitingNetworkRequest = true;
    })
    .addCase(actions.finishBlockingNetworkRequestAction, state => {
      state.isAwaitingNetworkRequest = false;
    });
});
