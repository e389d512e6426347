import {createAction} from '@reduxjs/toolkit';
import type {
  Bill,
  BillPayLoanRequest,
  BillPaymentConfirmation,
  BillPaymentOptions,
  BillRequest,
} from '#/api/types/billPay';
import type {BillerInputType, Product} from '#/api/types/home';
import type {CreateLoanResponse} from '#/api/types/loanOffer';
import type {Money} from '#/api/types/money';
import type {SectionModel} from '#/components/products/sectionModel';
import type {Failure} from '#/core/failure';

/** Starts the payment of a bill or a top-up. Clears the data of the previous payment. */
export const updateSelectedProduct = createAction<Product>('payments/UPDATE_SELECTED_PRODUCT');

export const createBill = createAction<Omit<BillRequest, 'uuid'>>('payments/CREATE_BILL');
/** Fetches the plans with which a bill can be paid. */
export const getPaymentOptionsResponse = createAction<{
  billUuid: string;
  amount: Money;
  quantity: number;
}>('payments/GET_PAYMENTS_OPTIONS');
/** Drafts a loan with the chosen plan. The loan isn't binding until the user confirms it. */
export const createBillPayLoanResponse = createAction<BillPayLoanRequest>(
  'payments/CREATE_BILL_PAY_LOAN',
);
/** Pays the bill. Some banks require the user to confirm the card payment first. */
export const confirmBillPayLoan = createAction<{
  /** Whether the plan takes money from the selected debit card. */
  requiresDebitCard: boolean;
  addBillerToRemind: boolean;
}>('payments/CONFIRM_BILL_PAY_LOAN');
export const startCheckIfCanAddProductToBillPayHub = createAction<{
  productUuid: string;
  inputType: BillerInputType;
}>('payments/START_CHECK_IF_CAN_ADD_PRODUCT_TO_BILL_PAY_HUB');
/** Saves the biller in the bill-pay hub, after the user has confirmed a payment to it. */
export const startAddBillerToRemind = createAction<{
  productUuid: string;
  accountNumber: string;
  inputType: BillerInputType;
  loanUuid: string;
}>('payments/START_ADD_BILLER_TO_REMIND');
/** Pays a bill without a loan, if the typed PIN is correct. No screen uses this yet. */
export const createBillPayment = createAction('payments/CREATE_BILL_PAYMENT');

/** Stores the account number of a bill that the user has opened from the bill-pay hub. */
export const updateAccountNumber = createAction<string>('payments/UPDATE_ACCOUNT_NUMBER');
export const gotCreateBillResponse = createAction<Bill>('payments/GOT_CREATE_BILL');
export const updateBillPaymentOptions = createAction<BillPaymentOptions | null>(
  'payments/UPDATE_BILL_PAYMENT_OPTIONS',
);
export const updateCreateBillPayLoanRequest = createAction<BillPayLoanRequest>(
  'payments/UPDATE_BILL_PAY_LOAN_REQUEST',
);
export const updateCreateBillPayLoanResponse = createAction<CreateLoanResponse | null>(
  'payments/UPDATE_CREATE_BILL_PAY_LOAN_RESPONSE',
);
export const updateCanAddProductToBillPayHub = createAction<boolean | null>(
  'payments/UPDATE_CAN_ADD_PRODUCT_TO_BILL_PAY_HUB',
);
/** Counts how often the card's bank has required the user to confirm the payment. */
export const startedBankConfirmation = createAction('payments/ASKED_CARD_BANK');
export const clearBillState = createAction('payments/CLEAR_BILL_STATE');
/** Clears the drafted loan, and cancels pending requests. */
export const changeTerms = createAction('payments/CHANGE_TERMS');
export const updateErrorMessage = createAction<Failure>('payments/UPDATE_ERROR_MESSAGE');
export const clearErrorMessage = createAction('payments/CLEAR_ERROR_MESSAGE');
export const startBlockingNetworkRequest = createAction('payments/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('payments/NETWORK_REQUEST_FINISH');
// The next three actions belong to `createBillPayment`, which no screen uses yet.
export const updateConfirmationPin = createAction<string>('payments/UPDATE_CONFIRMATION_PIN');
export const submitBillPaymentError = createAction<string | null>('payments/BILL_PAYMENT_ERROR');
export const gotCreateBillPaymentResponse = createAction<BillPaymentConfirmation>(
  'payments/GOT_CREATE_BILL_PAYMENT',
);

/** Stores the product category that the user has opened. */
export const updateSelectedCategory = createAction<{uuid: string; appSection: SectionModel}>(
  'payments/UPDATE_SELECTED_BILL_CATEGORY',
);
