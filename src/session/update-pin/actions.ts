import {createAction} from '@reduxjs/toolkit';

export const updateOldPinAction = createAction<string>('updatePin/PROVIDE_OLD_PIN');
export const updateNewPinAction = createAction<string>('updatePin/PROVIDE_NEW_PIN');
export const forgetPins = createAction('updatePin/FORGET_PINS');
export const submitNewPinAction = createAction('updatePin/SUBMIT_NEW_PIN');
export const startBlockingNetworkRequestAction = createAction(
  'updatePin/START_BLOCKING_NETWORK_REQUEST',
);
export const finishBlockingNetworkRequestAction = createAction(
  'updatePin/FINISH_BLOCKING_NETWORK_REQUEST',
);
