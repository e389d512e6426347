import {createAction} from '@reduxjs/toolkit';
import type {Icon, MobileInjectionParameters, Product} from '#/api/types/home';
import type {MerchantDetails, ScrapedOrderDetails, VirtualCard} from '#/api/types/inStore';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import type {LoanDetails} from '#/api/types/loans';
import type {PaymentCard} from '#/api/types/payments';

/** Where a purchase is made. `inStore` is false for purchases online and in a merchant's app. */
export interface PurchasePlace {
  inStore: boolean;
}

export type MerchantToOpen = Partial<Product> & PurchasePlace;

export interface CardPurchase {
  loanUuid: string;
  /**
   * Empty once the user has left the checkout, because the page's order details may then belong to another
   * order.
   */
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

/** The back end's list of recently visited merchants and products has changed. */
export const savedRecentlyVisitedProduct = createAction('ott/SAVED_RECENTLY_VISITED_PRODUCT');

/** Opens the screen on which the user can buy a product or, if it is a bill, pay it. */
export const goToProduct = createAction<{product: Product; navigationTitle?: string}>(
  'ott/GO_TO_PRODUCT',
);
export const goToMerchantView = createAction<MerchantToOpen>('ott/GO_TO_MERCHANT_VIEW');
/** Opens an online merchant. Not dispatched yet, because all screens use `goToMerchantView`. */
export const goToWebview = createAction<Product>('ott/GO_TO_WEBVIEW');
export const getMerchantDetails = createAction('ott/GET_MERCHANT_DETAILS');
export const fetchInStoreLoans = createAction<{merchantUuid: string}>('ott/FETCH_IN_STORE_LOANS');
/**
 * Opens the screen for entering an amount. The payload is the screen's title. If an earlier purchase has to
 * be cancelled first, opens the screen for that instead.
 */
export const goToAmountEntryIfAllowed = createAction<string | null>(
  'ott/GO_TO_AMOUNT_ENTRY_IF_ALLOWED',
);
export const cancelBlockingLoan = createAction('ott/CANCEL_BLOCKING_LOAN');
/**
 * The loan that blocked new purchases is cancelled, and so is its card. The payload is the merchant's uuid.
 */
export const cancelledBlockingLoan = createAction<string>('ott/CANCELLED_BLOCKING_LOAN');
/** Fetches and shows the plans for the entered amount. */
export const createCheckout = createAction<PurchasePlace>('ott/CREATE_CHECKOUT');
/**
 * Prefetches the plans for the total on the merchant's page. The payload is the total as the page shows it.
 */
export const createCheckoutWithPresetamount = createAction<string>(
  'ott/CREATE_CHECKOUT_PRESET_AMOUNT',
);
/** Requests a loan with the chosen plan. The loan isn't binding until the user signs it. */
export const createLoan = createAction<PurchasePlace>('ott/CREATE_LOAN');
/** Signs the loan, then creates the one-time card. */
export const confirmLoan = createAction<PurchasePlace>('ott/CONFIRM_LOAN');
/** Fetches the one-time card for a purchase, and shows it. The payload is the uuid of the purchase's loan. */
export const getMissingCard = createAction<string>('ott/GET_MISSING_CARD');
export const maybeSendOrderDetails = createAction<ScrapedOrderDetails>(
  'ott/MAYBE_SEND_ORDER_DETAILS',
);
export const assignVirtualCardRefundToLoan = createAction<{refundUuid: string; loanUuid: string}>(
  'ott/ASSING_VIRTUAL_CARD_REFUND_TO_LOAN',
);

/** Starts a purchase at the merchant with this uuid, and clears the previous purchase. */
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
/** Sets the purchase's amount. The payload is in pesos, as typed by the user or shown on a page. */
export const setOrderAmount = createAction<string>('ott/SET_ORDER_AMOUNT');
export const setCheckoutToken = createAction<string>('ott/SET_CHECKOUT_TOKEN');
export const setPaymentOptions = createAction<PaymentOption[]>('ott/SET_PAYMENT_OPTIONS');
export const setSelectedPaymentOption = createAction<PaymentOption | undefined>(
  'ott/SET_SELECTED_PAYMENT_OPTION',
);
export const setLoanInfo = createAction<LoanInfo>('ott/SET_LOAN_INFO');
export const setOrderUuid = createAction<string>('ott/SET_ORDER_UUID');
/** Sets the debit card that the chosen plan charges. */
export const setSelectedDebitCard = createAction<PaymentCard>('ott/SET_SELECTED_DEBIT_CARD');
export const setVirtualCard = createAction<VirtualCard>('ott/SET_VIRTUAL_CARD');
/** The amount that the one-time card was created for, in cents. */
export const setExistingCardAmount = createAction<string>('ott/SET_EXISTING_CARD_AMOUNT');
/** The loan and the order that the one-time card was created for. */
export const setCardPurchase = createAction<CardPurchase>('ott/SET_CARD_PURCHASE');
/** The user has left a merchant's checkout. The app can't know whether they have paid. */
export const leftCheckout = createAction('ott/LEFT_CHECKOUT');
export const setScrapedOrderDetails = createAction<ScrapedOrderDetails>(
  'ott/SET_SCRAPED_ORDER_DETAILS',
);
/** The loading flag for steps that the user starts, such as signing the loan. */
export const setNetworkRequestStatus = createAction<boolean>('ott/SET_NETWORK_REQUEST_STATUS');
/** The loading flag for prefetching the plans for the total on the merchant's page. */
export const setIsFetchingPlans = createAction<boolean>('ott/SET_IS_FETCHING_PLANS');
/** Sets why the plans for the total on the merchant's page couldn't be prefetched. */
export const setPlansError = createAction<string>('ott/SET_PLANS_ERROR');
export const setErrorMessage = createAction<string>('ott/SET_ERROR_MESSAGE');
export const removeErrorMessage = createAction('ott/REMOVE_ERROR_MESSAGE');
