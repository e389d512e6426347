import {createReducer, original} from '@reduxjs/toolkit';
import type {Bill, BillPayLoanRequest, BillPaymentOptions} from '#/api/types/billPay';
import type {BillerInputType} from '#/api/types/home';
import type {CreateLoanResponse} from '#/api/types/loanOffer';
import type {Money} from '#/api/types/money';
import {
  type AppSection,
  filterSectionType,
  type MenuModel,
  type ProductModel,
  type SectionModel,
  withChildren,
} from '#/components/products/sectionModel';
import {type CountedMessage, countMessage, noMessage} from '#/core/countedMessage';
import {keepEqualParts} from '#/core/keepEqualParts';
import {
  type SectionUpdate,
  updateAppSection,
  updateInStoreAppSection,
  updateSelectedCategory,
  updateSelectedMenu,
} from '#/features/home/actions';
import {clearErrorMessage} from '#/features/onboarding/actions';
import {countRequests} from '#/features/repayment/reducer';
import * as actions from './actions';

export interface BillPaymentState {
  /** The sections of the home screen's online view, by their numbers. */
  appSections: AppSection[];
  /** The same for the in-store view. */
  inStoreAppSections: AppSection[];

  /** What was chosen on the way to a product. */
  selectedAppSection: SectionModel | null;
  selectedMenu: MenuModel | null;
  selectedBillCategoryUuid: string;

  selectedBillProduct: ProductModel | null;
  accountNumber: string;
  inputType: BillerInputType | null;
  createBillResponse: Bill | null;
  billPaymentOptions: BillPaymentOptions | null;
  createBillPayLoanRequest: BillPayLoanRequest | null;
  createBillPayLoanResponse: CreateLoanResponse | null;
  /** Whether the hub can remind of this biller's bills; null until the back end has said so. */
  canAddBillerToBillPayHub: boolean | null;
  isAwaitingNetworkRequest: boolean;
  /** How many runs have set the mark and not yet taken it back. */
  openRequests: number;
  errorMessage: CountedMessage;

  /** A bill that is paid at once, against the PIN. */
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
  appSections: [],
  inStoreAppSections: [],
  selectedAppSection: null,
  selectedMenu: null,
  selectedBillCategoryUuid: '',
  selectedBillProduct: null,
  accountNumber: '',
  inputType: null,
  createBillResponse: null,
  billPaymentOptions: null,
  createBillPayLoanRequest: null,
  createBillPayLoanResponse: null,
  canAddBillerToBillPayHub: null,
  isAwaitingNetworkRequest: false,
  openRequests: 0,
  errorMessage: noMessage,
  validateBillResponse: null,
  selectedBillAmount: {currencyCode: 'MXN', amountE5: 0},
  pinCode: '',
  pinErrorMessage: null,
  confirmationMessage: '',
};

function putSection(sections: AppSection[], {section: number, response}: SectionUpdate) {
  const held = sections.find(section => section.number === number);
  const section = filterSectionType(response);
  if (held) {
    held.section = keepEqualParts(original(held)?.section, section);
  } else {
    sections.push({number, section});
    sections.sort((a, b) => Number(a.number) - Number(b.number));
  }
}

/** What outlives a payment: the way to a product, and the mark of requests that still run. */
const forgetPayment = (state: BillPaymentState): BillPaymentState => ({
  ...initialState,
  appSections: state.appSections,
  inStoreAppSections: state.inStoreAppSections,
  selectedMenu: state.selectedMenu,
  isAwaitingNetworkRequest: state.isAwaitingNetworkRequest,
  openRequests: state.openRequests,
});

export const billPaymentReducer = createReducer(initialState, builder => {
  builder
    .addCase(updateAppSection, (state, {payload}) => putSection(state.appSections, payload))
    .addCase(updateInStoreAppSection, (state, {payload}) =>
      putSection(state.inStoreAppSections, payload),
    )
    .addCase(updateSelectedMenu, (state, {payload: {appSection, menu}}) => {
      state.selectedMenu = menu;
      state.selectedAppSection = appSection;
    })
    .addCase(updateSelectedCategory, (state, {payload: {appSection, uuid}}) => ({
      ...forgetPayment(state),
      selectedAppSection: appSection,
      selectedBillCategoryUuid: uuid,
    }))
    .addCase(actions.updateSelectedProduct, (state, {payload}) => ({
      ...forgetPayment(state),
      selectedAppSection: state.selectedAppSection,
      selectedBillCategoryUuid: state.selectedBillCategoryUuid,
      selectedBillProduct: withChildren(payload),
    }))
    .addCase(actions.createBill, (state, {payload}) => {
      state.accountNumber = payload.accountId;
      state.inputType = payload.inputType;
    })
    .addCase(actions.gotCreateBillResponse, (state, {payload}) => {
      state.createBillResponse = payload;
    })
    .addCase(actions.updateBillPaymentOptions, (state, {payload}) => {
      state.billPaymentOptions = payload;
    })
    .addCase(actions.updateCreateBillPayLoanRequest, (state, {payload}) => {
      state.createBillPayLoanRequest = payload;
    })
    .addCase(actions.updateCreateBillPayLoanResponse, (state, {payload}) => {
      state.createBillPayLoanResponse = payload;
    })
    .addCase(actions.clearBillState, state => {
      state.createBillResponse = null;
      state.billPaymentOptions = null;
      state.createBillPayLoanResponse = null;
    })
    .addCase(actions.updateCanAddProductToBillPayHub, (state, {payload}) => {
      state.canAddBillerToBillPayHub = payload;
    })
    .addCase(actions.startBlockingNetworkRequest, state => countRequests(state, 1))
    .addCase(actions.finishBlockingNetworkRequest, state => countRequests(state, -1))
    .addCase(actions.updateErrorMessage, (state, {payload}) => {
      state.errorMessage = countMessage(state.errorMessage, payload);
    })
    .addCase(clearErrorMessage, state => {
      state.errorMessage = noMessage;
    })
    .addCase(actions.updateConfirmationPin, (state, {payload}) => {
      state.pinCode = payload;
    })
    .addCase(actions.submitBillPaymentError, (state, {payload}) => {
      state.pinCode = '';
      state.pinErrorMessage = payload;
    })
    .addCase(actions.gotCreateBillPaymentResponse, (state, {payload}) => {
      state.confirmationMessage = payload.confirmationMessage;
    });
});
