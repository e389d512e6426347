import {createAction} from '@reduxjs/toolkit';

export const startBlockingNetworkRequest = createAction('directLoan/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('directLoan/NETWORK_REQUEST_FINISH');
export const clearErrorMessage = createAction('directLoan/CLEAR_ERROR_MESSAGE');
