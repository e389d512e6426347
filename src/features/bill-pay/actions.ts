import {createAction} from '@reduxjs/toolkit';
import type {Bill, BillPayLoanRequest, BillPaymentOptions, BillRequest} from '#/api/types/billPay';
import type {Product} from '#/api/types/home';
import type {LoanInfo} from '#/api/types/loanOffer';
import type {PaymentCard} from '#/api/types/payments';

/** Begins the payment of a bill or a top-up: nothing of the payment before it is left. */
export const updateSelectedProduct = createAction<Product>('payments/UPDATE_SELECTED_PRODUCT');
export const createBill = createAction<Omit<BillRequest, 'uuid'>>('payments/CREATE_BILL');
export const gotCreateBillResponse = createAction<Bill>('payments/GOT_CREATE_BILL');
export const updateBillPaymentOptions = createAction<BillPaymentOptions | null>(
  'payments/UPDATE_BILL_PAYMENT_OPTIONS',
);
export const updateCreateBillPayLoanRequest = createAction<BillPayLoanRequest>(
  'payments/UPDATE_BILL_PAY_LOAN_REQUEST',
);
export const updateCreateBillPayLoanResponse = createAction<{loanInfo: LoanInfo} | null>(
  'payments/UPDATE_CREATE_BILL_PAY_LOAN_RESPONSE',
);
export const clearBillState = createAction('payments/CLEAR_BILL_STATE');
export const updateErrorMessage = createAction<string>('payments/UPDATE_ERROR_MESSAGE');
export const startBlockingNetworkRequest = createAction('payments/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('payments/NETWORK_REQUEST_FINISH');
export const updateCanAddProductToBillPayHub = createAction<boolean | null>(
  'payments/UPDATE_CAN_ADD_PRODUCT_TO_BILL_PAY_HUB',
);
/** The card that pays a bill, or repays a cash loan. */
export const setSelectedDebitCard = createAction<PaymentCard | null>(
  'payments/SET_SELECTED_DEBIT_CARD',
);
