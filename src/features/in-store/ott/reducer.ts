import {createReducer, original} from '@reduxjs/toolkit';
import type {MerchantDetails, ScrapedOrderDetails, VirtualCard} from '#/api/types/inStore';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import type {LoanDetails} from '#/api/types/loans';
import type {PaymentCard} from '#/api/types/payments';
import {countRequests, type RequestCount} from '#/core/countRequests';
import {keepEqualParts} from '#/core/keepEqualParts';
import {recordUndertaking} from '#/credit/under-way/actions';
import {MISSING_CARD} from '#/credit/under-way/missingCards';
import * as actions from './actions';
import {toCents} from './toCents';

/** A purchase that is paid with a one-time card. Amounts are whole cents, as text. */
export interface OttState extends RequestCount {
  merchantUuid: string;
  merchantDetails: MerchantDetails | null;
  merchantDescription?: string;
  /** The loans of earlier purchases in the merchant's shops. */
  inStoreLoans: LoanDetails[];
  /** The purchase is made in the merchant's own app. */
  appOnlyClicked: boolean;
  /** "" before an amount was entered, "NaN" when what was entered is none. */
  orderAmount: string;
  /** What the merchant's page says about the order. */
  scrapedOrderDetails: ScrapedOrderDetails | null;
  checkoutToken: string;
  /** The plans for `orderAmount`. */
  paymentOptions: PaymentOption[];
  selectedPaymentOption: PaymentOption | null;
  /** The loan to be confirmed, and the amount it was requested for. */
  loanInfo?: LoanInfo;
  loanAmount: string;
  orderUuid: string;
  selectedDebitCard: PaymentCard | null;
  /** `loanInfo` is binding: it can't be confirmed again. */
  isLoanSigned: boolean;
  virtualCard?: VirtualCard;
  /** The amount that `virtualCard` was made for. */
  existingCardAmount: string;
  /** The loans of earlier purchases here that lack their card, and may do so for now. */
  leftWithoutCard: string[];
  errorMessage: string;
}

declare module '#/core/upToDate' {
  interface KeptRecords {
    /** What the merchant that was opened last says of itself. */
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
  appOnlyClicked: false,
  orderAmount: '',
  scrapedOrderDetails: null,
  checkoutToken: '',
  paymentOptions: [],
  selectedPaymentOption: null,
  loanAmount: '',
  orderUuid: '',
  selectedDebitCard: null,
  isLoanSigned: false,
  existingCardAmount: '',
  leftWithoutCard: [],
  isAwaitingNetworkRequest: false,
  openRequests: 0,
  errorMessage: '',
};

export const ottReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setMerchantUuid, ({isAwaitingNetworkRequest, openRequests}, {payload}) => ({
      ...initialState,
      isAwaitingNetworkRequest,
      openRequests,
      merchantUuid: payload,
    }))
    .addCase(actions.setMerchantDetails, (state, {payload}) => {
      state.merchantDetails = keepEqualParts(original(state)?.merchantDetails, payload);
    })
    .addCase(actions.setMerchantDescription, (state, {payload}) => {
      state.merchantDescription = payload;
    })
    .addCase(actions.setInStoreLoans, (state, {payload}) => {
      state.inStoreLoans = keepEqualParts(original(state)?.inStoreLoans, payload);
    })
    .addCase(actions.setAppOnlyClicked, (state, {payload}) => {
      state.appOnlyClicked = payload;
    })
    .addCase(actions.clearAppOnlyClicked, state => {
      state.appOnlyClicked = false;
    })
    .addCase(actions.setOrderAmount, (state, {payload}) => {
      const orderAmount = toCents(payload);
      // Nobody may sign a plan that was made for another amount.
      if (orderAmount !== state.orderAmount) {
        state.orderAmount = orderAmount;
        state.paymentOptions = [];
      }
    })
    .addCase(actions.setScrapedOrderDetails, (state, {payload}) => {
      state.scrapedOrderDetails = payload;
    })
    .addCase(actions.setCheckoutToken, (state, {payload}) => {
      state.checkoutToken = payload;
    })
    .addCase(actions.setPaymentOptions, (state, {payload}) => {
      state.paymentOptions = payload;
    })
    .addCase(actions.setSelectedPaymentOption, (state, {payload}) => {
      state.selectedPaymentOption = payload ?? null;
    })
    .addCase(actions.setLoanInfo, (state, {payload}) => {
      state.loanInfo = payload;
      state.loanAmount = state.orderAmount;
      state.isLoanSigned = false;
    })
    .addCase(actions.setOrderUuid, (state, {payload}) => {
      state.orderUuid = payload;
    })
    .addCase(actions.setSelectedDebitCard, (state, {payload}) => {
      state.selectedDebitCard = payload;
    })
    // From this moment on the loan is binding, whether or not an answer said so.
    .addCase(recordUndertaking, (state, {payload: {id, kind}}) => {
      if (kind !== MISSING_CARD || state.loanInfo?.loanUuid !== id || state.isLoanSigned) {
        return;
      }
      state.isLoanSigned = true;
      // They lack the latest one now.
      state.inStoreLoans = [];
      // This amount is paid. Keep any other: it is a new total on the merchant's page.
      if (state.orderAmount === state.loanAmount) {
        state.orderAmount = '';
        state.paymentOptions = [];
      }
    })
    .addCase(actions.setVirtualCard, (state, {payload}) => {
      state.virtualCard = payload;
    })
    .addCase(actions.buyAgain, (state, {payload}) => {
      state.leftWithoutCard.push(payload);
    })
    .addCase(actions.setExistingCardAmount, (state, {payload}) => {
      state.existingCardAmount = payload;
    })
    .addCase(actions.setNetworkRequestStatus, (state, {payload}) => {
      countRequests(state, payload ? 1 : -1);
    })
    .addCase(actions.setErrorMessage, (state, {payload}) => {
      state.errorMessage = payload;
    })
    .addCase(actions.removeErrorMessage, state => {
      state.errorMessage = '';
    });
});
