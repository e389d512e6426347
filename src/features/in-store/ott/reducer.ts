import {createReducer, original} from '@reduxjs/toolkit';
import type {MerchantDetails, ScrapedOrderDetails, VirtualCard} from '#/api/types/inStore';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import type {LoanDetails} from '#/api/types/loans';
import type {PaymentCard} from '#/api/types/payments';
import {countRequests, type RequestCount} from '#/core/countRequests';
import {reuseUnchangedParts, updateField} from '#/core/reuseUnchangedParts';
import {setField, setFieldTo} from '#/core/setField';
import {addSignedPurchase} from '#/credit/pending-operations/signedPurchases';
import * as actions from './actions';
import {toCents} from './toCents';

/** A purchase that is paid with a one-time card. Amounts are whole cents, as text. */
export interface OttState extends RequestCount {
  merchantUuid: string;
  merchantDetails: MerchantDetails | null;
  merchantDescription?: string;
  /** The loans of earlier purchases in the merchant's shops. */
  inStoreLoans: LoanDetails[];
  /** False if `inStoreLoans` may lack the latest card. */
  areInStoreLoansCurrent: boolean;
  /** Whether the user pays in the merchant's own app. */
  appOnlyClicked: boolean;
  /** The purchase's amount in cents. Empty before an amount is entered, "NaN" if the text isn't an amount. */
  orderAmount: string;
  /** The order's details as read from the merchant's page. Null once the user has left the checkout. */
  scrapedOrderDetails: ScrapedOrderDetails | null;
  checkoutToken: string;
  /** The plans for `orderAmount`. */
  paymentOptions: PaymentOption[];
  /** Whether plans are being prefetched for the total on the merchant's page. */
  isFetchingPlans: boolean;
  /** Why no plans could be prefetched for `orderAmount`. */
  plansError: string;
  /** The plan that the user has selected last. It may differ from the loan's plan. */
  selectedPaymentOption: PaymentOption | null;
  /** The loan that the user can sign, with its amount and its plan. */
  loanInfo?: LoanInfo;
  loanAmount: string;
  loanPlan: PaymentOption | null;
  orderUuid: string;
  selectedDebitCard: PaymentCard | null;
  virtualCard?: VirtualCard;
  /** The amount that `virtualCard` was created for. */
  existingCardAmount: string;
  cardPurchase: actions.CardPurchase | null;
  /**
   * The uuids of refunds that are assigned to a purchase. The cached bootstrap payload may still list them as
   * unassigned.
   */
  assignedRefunds: string[];
  errorMessage: string;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
    /** The details of the merchant that was opened last. */
    merchant: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    ott: OttState;
  }
}

const initialState: OttState = {
  merchantUuid: '',
  merchantDetails: null,
  inStoreLoans: [],
  areInStoreLoansCurrent: false,
  appOnlyClicked: false,
  orderAmount: '',
  scrapedOrderDetails: null,
  checkoutToken: '',
  paymentOptions: [],
  isFetchingPlans: false,
  plansError: '',
  selectedPaymentOption: null,
  loanAmount: '',
  loanPlan: null,
  orderUuid: '',
  selectedDebitCard: null,
  existingCardAmount: '',
  cardPurchase: null,
  assignedRefunds: [],
  isAwaitingNetworkRequest: false,
  openRequests: 0,
  errorMessage: '',
};

export const ottReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setMerchantUuid, (state, {payload}) => ({
      ...initialState,
      isAwaitingNetworkRequest: state.isAwaitingNetworkRequest,
      openRequests: state.openRequests,
      assignedRefunds: state.assignedRefunds,
      merchantUuid: payload,
    }))
    .addCase(actions.assignedRefund, (state, {payload}) => {
      state.assignedRefunds.push(payload);
    })
    .addCase(actions.setMerchantDetails, updateField('merchantDetails'))
    .addCase(actions.setMerchantDescription, setField('merchantDescription'))
    .addCase(actions.setInStoreLoans, (state, {payload}) => {
      state.inStoreLoans = reuseUnchangedParts(original(state)?.inStoreLoans, payload);
      state.areInStoreLoansCurrent = true;
    })
    .addCase(actions.setAppOnlyClicked, setField('appOnlyClicked'))
    .addCase(actions.clearAppOnlyClicked, setFieldTo('appOnlyClicked', false))
    .addCase(actions.setOrderAmount, (state, {payload}) => {
      const orderAmount = toCents(payload);
      // Clear the plans for the old amount, so that the user can't sign one of them.
      if (orderAmount !== state.orderAmount) {
        state.orderAmount = orderAmount;
        state.paymentOptions = [];
        state.plansError = '';
      }
    })
    .addCase(actions.setScrapedOrderDetails, setField('scrapedOrderDetails'))
    .addCase(actions.setCheckoutToken, setField('checkoutToken'))
    .addCase(actions.setPaymentOptions, (state, {payload}) => {
      state.paymentOptions = payload;
      state.plansError = '';
    })
    .addCase(actions.setSelectedPaymentOption, (state, {payload}) => {
      state.selectedPaymentOption = payload ?? null;
    })
    .addCase(actions.setLoanInfo, (state, {payload}) => {
      state.loanInfo = payload;
      state.loanAmount = state.orderAmount;
      state.loanPlan = state.selectedPaymentOption;
    })
    .addCase(actions.setOrderUuid, setField('orderUuid'))
    .addCase(actions.setSelectedDebitCard, setField('selectedDebitCard'))
    .addCase(addSignedPurchase, (state, {payload: {loanUuid}}) => {
      // Clear the amount that the signed loan pays. A different amount is a new total on the merchant's page,
      // so keep it.
      if (state.loanInfo?.loanUuid === loanUuid && state.orderAmount === state.loanAmount) {
        state.orderAmount = '';
        state.paymentOptions = [];
      }
    })
    .addCase(actions.setVirtualCard, (state, {payload}) => {
      state.virtualCard = payload;
      state.areInStoreLoansCurrent = false;
    })
    .addCase(actions.setExistingCardAmount, setField('existingCardAmount'))
    .addCase(actions.setCardPurchase, setField('cardPurchase'))
    .addCase(actions.cancelledBlockingLoan, (state, {payload}) => {
      if (state.merchantUuid === payload) {
        delete state.virtualCard;
        state.cardPurchase = null;
        // The cancelled purchase has used a part of the credit.
        state.plansError = '';
      }
    })
    .addCase(actions.leftCheckout, state => {
      state.scrapedOrderDetails = null;
      if (state.cardPurchase) {
        state.cardPurchase.orderUuid = '';
      }
    })
    .addCase(actions.setIsFetchingPlans, setField('isFetchingPlans'))
    .addCase(actions.setPlansError, setField('plansError'))
    .addCase(actions.setNetworkRequestStatus, (state, {payload}) => {
      countRequests(state, payload ? 1 : -1);
    })
    .addCase(actions.setErrorMessage, setField('errorMessage'))
    .addCase(actions.removeErrorMessage, setFieldTo('errorMessage', ''));
});
