import {createReducer} from '@reduxjs/toolkit';
import type {Bill, BillPayLoanRequest, BillPaymentOptions} from '#/api/types/billPay';
import type {BillerInputType} from '#/api/types/home';
import type {CreateLoanResponse} from '#/api/types/loanOffer';
import type {Money} from '#/api/types/money';
import {convertProduct, type ProductModel} from '#/components/products/sectionModel';
import {type CountedMessage, countMessage, noMessage} from '#/core/countedMessage';
import {countRequests, type RequestCount} from '#/core/countRequests';
import type {Failure} from '#/core/failure';
import {setField, setFieldTo} from '#/core/setField';
import * as actions from './actions';

export interface BillPaymentState extends RequestCount {
  /** The name of the category in which the user has found the biller. */
  categoryName: string;
  selectedBillProduct: ProductModel | null;
  /** Counts the payments that the user has started. Each payment starts with an empty form. */
  paymentNumber: number;
  /** The uuid of the chosen product. If the biller has no separate products, this is the biller's uuid. */
  productUuid: string;
  accountNumber: string;
  inputType: BillerInputType | null;
  createBillResponse: Bill | null;
  billPaymentOptions: BillPaymentOptions | null;
  createBillPayLoanRequest: BillPayLoanRequest | null;
  createBillPayLoanResponse: CreateLoanResponse | null;
  /** Whether the user can save this biller in the bill-pay hub. Null until the back end has responded. */
  canAddBillerToBillPayHub: boolean | null;
  /** How often the card's bank has required the user to confirm this payment. */
  cardAttempts: number;
  errorMessage: CountedMessage & Partial<Failure>;

  /** The bill that the user pays with their PIN, without a loan. No screen uses this yet. */
  validateBillResponse: {uuid: string} | null;
  selectedBillAmount: Money;
  pinCode: string;
  pinErrorMessage: string | null;
  confirmationMessage: string;
}

declare module '#/core/state' {
  interface RootState {
    billPayment: BillPaymentState;
  }
}

const initialState: BillPaymentState = {
  categoryName: '',
  selectedBillProduct: null,
  paymentNumber: 0,
  productUuid: '',
  accountNumber: '',
  inputType: null,
  createBillResponse: null,
  billPaymentOptions: null,
  createBillPayLoanRequest: null,
  createBillPayLoanResponse: null,
  canAddBillerToBillPayHub: null,
  cardAttempts: 0,
  isAwaitingNetworkRequest: false,
  openRequests: 0,
  errorMessage: noMessage,
  validateBillResponse: null,
  selectedBillAmount: {currencyCode: 'MXN', amountE5: 0},
  pinCode: '',
  pinErrorMessage: null,
  confirmationMessage: '',
};

/** Clears everything except the number of payments and the number of open requests. */
const clearPayment = (state: BillPaymentState): BillPaymentState => ({
  ...initialState,
  isAwaitingNetworkRequest: state.isAwaitingNetworkRequest,
  openRequests: state.openRequests,
  paymentNumber: state.paymentNumber,
});

export const billPaymentReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.updateSelectedCategory, (state, {payload: {appSection, uuid}}) => {
      state.categoryName = appSection.categories[uuid]?.name ?? '';
    })
    .addCase(actions.updateSelectedProduct, (state, {payload}) => ({
      ...clearPayment(state),
      categoryName: state.categoryName,
      selectedBillProduct: convertProduct(payload),
      paymentNumber: state.paymentNumber + 1,
    }))
    .addCase(actions.createBill, (state, {payload}) => {
      state.productUuid = payload.productUuid;
      state.accountNumber = payload.accountId;
      state.inputType = payload.inputType;
      state.canAddBillerToBillPayHub = null;
    })
    .addCase(actions.updateAccountNumber, setField('accountNumber'))
    .addCase(actions.gotCreateBillResponse, setField('createBillResponse'))
    .addCase(actions.updateBillPaymentOptions, setField('billPaymentOptions'))
    .addCase(actions.updateCreateBillPayLoanRequest, setField('createBillPayLoanRequest'))
    .addCase(actions.updateCreateBillPayLoanResponse, setField('createBillPayLoanResponse'))
    .addCase(actions.clearBillState, state => {
      state.createBillResponse = null;
      state.billPaymentOptions = null;
      state.createBillPayLoanResponse = null;
    })
    .addCase(actions.changeTerms, setFieldTo('createBillPayLoanResponse', null))
    .addCase(actions.updateCanAddProductToBillPayHub, setField('canAddBillerToBillPayHub'))
    .addCase(actions.startedBankConfirmation, state => {
      state.cardAttempts++;
    })
    .addCase(actions.startBlockingNetworkRequest, state => countRequests(state, 1))
    .addCase(actions.finishBlockingNetworkRequest, state => countRequests(state, -1))
    .addCase(actions.updateErrorMessage, (state, {payload: {canRetry, message}}) => {
      state.errorMessage = {...countMessage(state.errorMessage, message), canRetry};
    })
    .addCase(actions.clearErrorMessage, setFieldTo('errorMessage', noMessage))
    .addCase(actions.updateConfirmationPin, setField('pinCode'))
    .addCase(actions.submitBillPaymentError, (state, {payload}) => {
      state.pinCode = '';
      state.pinErrorMessage = payload;
    })
    .addCase(actions.gotCreateBillPaymentResponse, (state, {payload}) => {
      state.confirmationMessage = payload.confirmationMessage;
    });
});
