import {createAction} from '@reduxjs/toolkit';
import type {
  AvailableBiller,
  BillerProductToRemind,
  BillPayReminderRequest,
  BillToPay,
} from '#/api/types/billPay';

export const getBillPayHubAvailableBillers = createAction('billPayHub/GET_AVAILABLE_BILLERS');
export const saveNewBiller = createAction<Omit<BillPayReminderRequest, 'billPayFlowLoanUuid'>>(
  'billPayHub/SAVE_NEW_BILLER',
);
export const getAddedBillersToRemind = createAction('billPayHub/GET_BILLERS_TO_REMIND');
export const getBillsToPay = createAction('billPayHub/GET_BILLS_TO_PAY');
/** Deletes a saved biller. The payload is the uuid of its reminder. */
export const goDeleteSelectedReminder = createAction<string>('billPayHub/DELETE_SELECTED_REMINDER');

export const updateBillPayHubBillers = createAction<AvailableBiller[]>(
  'billPayHub/UPDATE_AVAILABLE_BILLERS',
);
export const updateSelectedBiller = createAction<AvailableBiller>(
  'billPayHub/UPDATE_SELECTED_BILLER',
);
export const updateBillersToRemind = createAction<BillerProductToRemind[]>(
  'billPayHub/UPDATE_BILLERS_TO_REMIND',
);
export const updateBillsToPay = createAction<BillToPay[]>('billPayHub/UPDATE_BILLS_TO_PAY');
/** Stores the bill that the payment screen shows when it opens. */
export const updateSelectedBillToPay = createAction<BillToPay | null>(
  'billPayHub/UPDATE_SELECTED_BILL_TO_PAY',
);
export const updateBillPayHubDetails = createAction<BillToPay>(
  'billPayHub/UPDATE_BILL_PAY_HUB_DETAILS',
);
export const updateIsLoading = createAction<boolean>('billPayHub/SET_IS_LOADING');
export const updateErrorMessage = createAction<string>('billPayHub/SET_ERROR_MESSAGE');
export const clearErrorMessage = createAction('billPayHub/REMOVE_ERROR_MESSAGE');
