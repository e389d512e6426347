import {createAction} from '@reduxjs/toolkit';
import type {Failure} from '#/api/requests';
import type {Icon, MobileInjectionParameters, Product} from '#/api/types/home';
import type {MerchantDetails, ScrapedOrderDetails, VirtualCard} from '#/api/types/inStore';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import type {LoanDetails} from '#/api/types/loans';
import type {PaymentCard} from '#/api/types/payments';

/** Where the purchase is made: in a physical shop, or else online or in the merchant's app. */
export interface PurchasePlace {
  inStore: boolean;
}

export type MerchantToOpen = Partial<Product> & PurchasePlace;

export interface CardPurchase {
  loanUuid: string;
  /** Empty once the user has left the checkout, because the page may then be about another order. */
  orderUuid: string;
}

interface IntegrationDetails {
  merchantName: string;
  url: string;
  isOTT: boolean;
  icon?: Icon | null;
  mobileInjectionParameters?: MobileInjectionParameters | null;
  deepLinkUrl?: string | null;
}

/** The list of recently visited merchants and products has changed. */
export const savedRecentlyVisitedProduct = createAction('ott/SAVED_RECENTLY_VISITED_PRODUCT');

// Handled by the sagas.
/** Opens a product where it is sold: in the marketplace, at a merchant or at a biller. */
export const goToProduct = createAction<{product: Product; navigationTitle?: string}>(
  'ott/GO_TO_PRODUCT',
);
export const goToMerchantView = createAction<MerchantToOpen>('ott/GO_TO_MERCHANT_VIEW');
/** Opens an online merchant. No screen dispatches this action yet: they use `goToMerchantView`. */
export const goToWebview = createAction<Product>('ott/GO_TO_WEBVIEW');
export const getMerchantDetails = createAction('ott/GET_MERCHANT_DETAILS');
export const fetchInStoreLoans = createAction<{merchantUuid: string}>('ott/FETCH_IN_STORE_LOANS');
/**
 * Opens the amount entry with this title. If an earlier purchase has to be cancelled first, opens that
 * instead.
 */
export const goToAmountEntryIfAllowed = createAction<string | null>(
  'ott/GO_TO_AMOUNT_ENTRY_IF_ALLOWED',
);
export const cancelBlockingLoan = createAction('ott/CANCEL_BLOCKING_LOAN');
/** The loan that blocked new purchases is cancelled, and so is its card. */
export const cancelledBlockingLoan = createAction('ott/CANCELLED_BLOCKING_LOAN');
/** Fetches and shows the plans for the entered amount. */
export const createCheckout = createAction<PurchasePlace>('ott/CREATE_CHECKOUT');
/**
 * Prefetches the plans for the total on the merchant's page. The payload is the total as the page writes it.
 */
export const createCheckoutWithPresetamount = createAction<string>(
  'ott/CREATE_CHECKOUT_PRESET_AMOUNT',
);
/** Drafts the loan for the chosen plan. */
export const createLoan = createAction<PurchasePlace>('ott/CREATE_LOAN');
/** Signs the loan and creates its card. */
export const confirmLoan = createAction<PurchasePlace>('ott/CONFIRM_LOAN');
export const maybeSendOrderDetails = createAction<ScrapedOrderDetails>(
  'ott/MAYBE_SEND_ORDER_DETAILS',
);
export const assignVirtualCardRefundToLoan = createAction<{refundUuid: string; loanUuid: string}>(
  'ott/ASSING_VIRTUAL_CARD_REFUND_TO_LOAN',
);

// Handled by the reducers.
/** Allows the user to buy at the merchant again, although the purchase with this loan uuid lacks its card. */
export const ignoreMissingCard = createAction<string>('ott/BUY_AGAIN');
/** Starts a purchase, and clears the previous one. */
export const setMerchantUuid = createAction<string>('ott/SET_MERCHANT_UUID');
/** The refund with this uuid has been assigned to a purchase. */
export const assignedRefund = createAction<string>('ott/ASSIGNED_REFUND');
export const updateMerchantDetails = createAction<IntegrationDetails>(
  'directIntegration/UPDATE_MERCHANT_DETAILS',
);
export const setMerchantDetails = createAction<MerchantDetails>('ott/SET_MERCHANT_DETAILS');
export const setMerchantDescription = createAction<string>('ott/SET_MERCHANT_DESCRIPTION');
export const setInStoreLoans = createAction<LoanDetails[]>('ott/SET_INSTORE_LOANS');
/** Sets whether the user pays in the merchant's own app. */
export const setAppOnlyClicked = createAction<boolean>('ott/SET_APP_ONLY_CLICKED');
export const clearAppOnlyClicked = createAction('ott/CLEAR_APP_ONLY_CLICKED');
/** An amount in pesos, as the user typed it or as a page writes it. */
export const setOrderAmount = createAction<string>('ott/SET_ORDER_AMOUNT');
export const setCheckoutToken = createAction<string>('ott/SET_CHECKOUT_TOKEN');
export const setPaymentOptions = createAction<PaymentOption[]>('ott/SET_PAYMENT_OPTIONS');
export const setSelectedPaymentOption = createAction<PaymentOption | undefined>(
  'ott/SET_SELECTED_PAYMENT_OPTION',
);
export const setLoanInfo = createAction<LoanInfo>('ott/SET_LOAN_INFO');
export const setOrderUuid = createAction<string>('ott/SET_ORDER_UUID');
/** The user's debit card for the payments that the chosen plan charges, now or later. */
export const setSelectedDebitCard = createAction<PaymentCard>('ott/SET_SELECTED_DEBIT_CARD');
export const setVirtualCard = createAction<VirtualCard>('ott/SET_VIRTUAL_CARD');
/** The amount that the one-time card was created for, in cents. */
export const setExistingCardAmount = createAction<string>('ott/SET_EXISTING_CARD_AMOUNT');
/** The loan and the order that the one-time card was created for. */
export const setCardPurchase = createAction<CardPurchase>('ott/SET_CARD_PURCHASE');
/**
 * The user has left a merchant's checkout. `hasPaid` is true if they have probably paid there with their
 * card.
 */
export const leftCheckout = createAction<{hasPaid: boolean}>('ott/LEFT_CHECKOUT');
export const setScrapedOrderDetails = createAction<ScrapedOrderDetails>(
  'ott/SET_SCRAPED_ORDER_DETAILS',
);
/** The loading flag for requests that the user has made. */
export const setNetworkRequestStatus = createAction<boolean>('ott/SET_NETWORK_REQUEST_STATUS');
/** The loading flag for prefetching the plans for the total on the merchant's page. */
export const setIsFetchingPlans = createAction<boolean>('ott/SET_IS_FETCHING_PLANS');
/** Why the merchant's details could not be fetched. */
export const setMerchantError = createAction<Failure | null>('ott/SET_MERCHANT_ERROR');
export const setErrorMessage = createAction<string>('ott/SET_ERROR_MESSAGE');
export const removeErrorMessage = createAction('ott/REMOVE_ERROR_MESSAGE');
