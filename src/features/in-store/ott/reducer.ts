import {createReducer, original} from '@reduxjs/toolkit';
import type {Failure} from '#/api/requests';
import type {MerchantDetails, ScrapedOrderDetails, VirtualCard} from '#/api/types/inStore';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import type {LoanDetails} from '#/api/types/loans';
import type {PaymentCard} from '#/api/types/payments';
import {countRequests, type RequestCount} from '#/core/countRequests';
import {keepEqualParts, updateField} from '#/core/keepEqualParts';
import {setField, setFieldTo} from '#/core/setField';
import {setPendingOperation} from '#/credit/pending-operations/actions';
import {MISSING_CARD} from '#/credit/pending-operations/missingCards';
import * as actions from './actions';
import {toCents} from './toCents';

/** A purchase that is paid with a one-time card. Amounts are whole cents, as text. */
export interface OttState extends RequestCount {
  merchantUuid: string;
  merchantDetails: MerchantDetails | null;
  /** Why they could not be fetched. */
  merchantError: Failure | null;
  merchantDescription?: string;
  /** The loans of earlier purchases in the merchant's shops. */
  inStoreLoans: LoanDetails[];
  /** They are all there: an empty list says that there are none. */
  areInStoreLoansKnown: boolean;
  /** The purchase is made in the merchant's own app. */
  appOnlyClicked: boolean;
  /** "" before an amount was entered, "NaN" when what was entered is none. */
  orderAmount: string;
  /** What the merchant's page says about the order, until the person leaves its checkout. */
  scrapedOrderDetails: ScrapedOrderDetails | null;
  checkoutToken: string;
  /** The plans for `orderAmount`. */
  paymentOptions: PaymentOption[];
  /** Nobody has asked for them yet: they are for the total of the merchant's page. */
  isFetchingPlans: boolean;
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
  cardPurchase: actions.CardPurchase | null;
  /** The total of the merchant's page, if it has shown one since the card was made. */
  latestTotal: string;
  /** The loans of earlier purchases here that lack their card, and may do so for now. */
  ignoredMissingCards: string[];
  /** Refunds that the back end has taken, and may still list. */
  assignedRefunds: string[];
  errorMessage: string;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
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
  merchantError: null,
  inStoreLoans: [],
  areInStoreLoansKnown: false,
  appOnlyClicked: false,
  orderAmount: '',
  scrapedOrderDetails: null,
  checkoutToken: '',
  paymentOptions: [],
  isFetchingPlans: false,
  selectedPaymentOption: null,
  loanAmount: '',
  orderUuid: '',
  selectedDebitCard: null,
  isLoanSigned: false,
  existingCardAmount: '',
  cardPurchase: null,
  latestTotal: '',
  ignoredMissingCards: [],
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
    .addCase(actions.setMerchantError, setField('merchantError'))
    .addCase(actions.setMerchantDescription, setField('merchantDescription'))
    .addCase(actions.setInStoreLoans, (state, {payload}) => {
      state.inStoreLoans = keepEqualParts(original(state)?.inStoreLoans, payload);
      state.areInStoreLoansKnown = true;
    })
    .addCase(actions.setAppOnlyClicked, setField('appOnlyClicked'))
    .addCase(actions.clearAppOnlyClicked, setFieldTo('appOnlyClicked', false))
    .addCase(actions.setOrderAmount, (state, {payload}) => {
      const orderAmount = toCents(payload);
      // Nobody may sign a plan that was made for another amount.
      if (orderAmount !== state.orderAmount) {
        state.orderAmount = orderAmount;
        state.paymentOptions = [];
      }
    })
    .addCase(actions.createCheckoutWithPresetamount, (state, {payload}) => {
      state.latestTotal = toCents(payload);
    })
    .addCase(actions.setScrapedOrderDetails, setField('scrapedOrderDetails'))
    .addCase(actions.setCheckoutToken, setField('checkoutToken'))
    .addCase(actions.setPaymentOptions, setField('paymentOptions'))
    .addCase(actions.setSelectedPaymentOption, (state, {payload}) => {
      state.selectedPaymentOption = payload ?? null;
    })
    .addCase(actions.setLoanInfo, (state, {payload}) => {
      state.loanInfo = payload;
      state.loanAmount = state.orderAmount;
      state.isLoanSigned = false;
    })
    .addCase(actions.setOrderUuid, setField('orderUuid'))
    .addCase(actions.setSelectedDebitCard, setField('selectedDebitCard'))
    // From this moment on the loan is binding, whether or not an answer said so.
    .addCase(setPendingOperation, (state, {payload: {id, kind}}) => {
      if (kind !== MISSING_CARD || state.loanInfo?.loanUuid !== id || state.isLoanSigned) {
        return;
      }
      state.isLoanSigned = true;
      state.areInStoreLoansKnown = false;
      // This amount is paid. Keep any other: it is a new total on the merchant's page.
      if (state.orderAmount === state.loanAmount) {
        state.orderAmount = '';
        state.paymentOptions = [];
      }
    })
    .addCase(actions.setVirtualCard, (state, {payload}) => {
      state.virtualCard = payload;
      state.latestTotal = '';
    })
    .addCase(actions.ignoreMissingCard, (state, {payload}) => {
      state.ignoredMissingCards.push(payload);
    })
    .addCase(actions.setExistingCardAmount, setField('existingCardAmount'))
    .addCase(actions.setCardPurchase, setField('cardPurchase'))
    .addCase(actions.leftCheckout, (state, {payload: {hasPaid}}) => {
      state.scrapedOrderDetails = null;
      if (state.cardPurchase) {
        state.cardPurchase.orderUuid = '';
      }
      if (hasPaid) {
        delete state.virtualCard;
        state.existingCardAmount = '';
      }
    })
    .addCase(actions.setIsFetchingPlans, setField('isFetchingPlans'))
    .addCase(actions.setNetworkRequestStatus, (state, {payload}) => {
      countRequests(state, payload ? 1 : -1);
    })
    .addCase(actions.setErrorMessage, setField('errorMessage'))
    .addCase(actions.removeErrorMessage, setFieldTo('errorMessage', ''));
});
