import {createAction} from '@reduxjs/toolkit';
import type {Failure} from '#/api/requests';
import type {Icon, MobileInjectionParameters, Product} from '#/api/types/home';
import type {MerchantDetails, ScrapedOrderDetails, VirtualCard} from '#/api/types/inStore';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import type {LoanDetails} from '#/api/types/loans';
import type {PaymentCard} from '#/api/types/payments';

/** Whether the purchase is made in a physical shop, or online and in other apps. */
export interface PurchasePlace {
  inStore: boolean;
}

/** A merchant without a product is one that the person has yet to name. */
export type MerchantToOpen = Partial<Product> & PurchasePlace;

export interface CardPurchase {
  loanUuid: string;
  /** Empty once its checkout was left: what the page says from then on may be of another order. */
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

// Requests: the sagas answer them.
/** Opens the place where a product is sold: a biller, the marketplace or a merchant. */
export const goToProduct = createAction<{product: Product; navigationTitle?: string}>(
  'ott/GO_TO_PRODUCT',
);
export const goToMerchantView = createAction<MerchantToOpen>('ott/GO_TO_MERCHANT_VIEW');
/** Opens an online merchant. No screen dispatches this action yet: they use `goToMerchantView`. */
export const goToWebview = createAction<Product>('ott/GO_TO_WEBVIEW');
export const getMerchantDetails = createAction('ott/GET_MERCHANT_DETAILS');
export const fetchInStoreLoans = createAction<{merchantUuid: string}>('ott/FETCH_IN_STORE_LOANS');
/** Opens the amount entry with this title, or whatever the user has to do before they can buy. */
export const goToAmountEntryIfAllowed = createAction<string | null>(
  'ott/GO_TO_AMOUNT_ENTRY_IF_ALLOWED',
);
export const cancelBlockingLoan = createAction('ott/CANCEL_BLOCKING_LOAN');
/** The blocking loan is gone, and with it its card. */
export const cancelledBlockingLoan = createAction('ott/CANCELLED_BLOCKING_LOAN');
/** Fetches and shows the plans for the entered amount. */
export const createCheckout = createAction<PurchasePlace>('ott/CREATE_CHECKOUT');
/** Fetches the plans for a total, in the merchant's format, without showing them. */
export const createCheckoutWithPresetamount = createAction<string>(
  'ott/CREATE_CHECKOUT_PRESET_AMOUNT',
);
/** Requests the loan for the chosen plan. */
export const createLoan = createAction<PurchasePlace>('ott/CREATE_LOAN');
/** Signs the loan and creates its card. */
export const confirmLoan = createAction<PurchasePlace>('ott/CONFIRM_LOAN');
export const maybeSendOrderDetails = createAction<ScrapedOrderDetails>(
  'ott/MAYBE_SEND_ORDER_DETAILS',
);
export const assignVirtualCardRefundToLoan = createAction<{refundUuid: string; loanUuid: string}>(
  'ott/ASSING_VIRTUAL_CARD_REFUND_TO_LOAN',
);

// What the slices keep.
/** Leaves the purchase with this loan without its card for now, to buy something else there. */
export const ignoreMissingCard = createAction<string>('ott/BUY_AGAIN');
/** Starts a purchase, and clears the previous one. */
export const setMerchantUuid = createAction<string>('ott/SET_MERCHANT_UUID');
/** The refund with this uuid belongs to a purchase now. */
export const assignedRefund = createAction<string>('ott/ASSIGNED_REFUND');
export const updateMerchantDetails = createAction<IntegrationDetails>(
  'directIntegration/UPDATE_MERCHANT_DETAILS',
);
export const setMerchantDetails = createAction<MerchantDetails>('ott/SET_MERCHANT_DETAILS');
export const setMerchantDescription = createAction<string>('ott/SET_MERCHANT_DESCRIPTION');
export const setInStoreLoans = createAction<LoanDetails[]>('ott/SET_INSTORE_LOANS');
/** The purchase is made in the merchant's own app. */
export const setAppOnlyClicked = createAction<boolean>('ott/SET_APP_ONLY_CLICKED');
export const clearAppOnlyClicked = createAction('ott/CLEAR_APP_ONLY_CLICKED');
/** An amount in pesos, as it was typed or as a page writes it. */
export const setOrderAmount = createAction<string>('ott/SET_ORDER_AMOUNT');
export const setCheckoutToken = createAction<string>('ott/SET_CHECKOUT_TOKEN');
export const setPaymentOptions = createAction<PaymentOption[]>('ott/SET_PAYMENT_OPTIONS');
export const setSelectedPaymentOption = createAction<PaymentOption | undefined>(
  'ott/SET_SELECTED_PAYMENT_OPTION',
);
export const setLoanInfo = createAction<LoanInfo>('ott/SET_LOAN_INFO');
export const setOrderUuid = createAction<string>('ott/SET_ORDER_UUID');
/** The card for whatever the chosen plan charges, now or later. */
export const setSelectedDebitCard = createAction<PaymentCard>('ott/SET_SELECTED_DEBIT_CARD');
export const setVirtualCard = createAction<VirtualCard>('ott/SET_VIRTUAL_CARD');
/** The amount that the card was made for, in cents. */
export const setExistingCardAmount = createAction<string>('ott/SET_EXISTING_CARD_AMOUNT');
/** What the card was made for. */
export const setCardPurchase = createAction<CardPurchase>('ott/SET_CARD_PURCHASE');
/** The person has gone on from a checkout, and may have paid there with their card. */
export const leftCheckout = createAction<{hasPaid: boolean}>('ott/LEFT_CHECKOUT');
export const setScrapedOrderDetails = createAction<ScrapedOrderDetails>(
  'ott/SET_SCRAPED_ORDER_DETAILS',
);
/** The person waits for something that they have asked for. */
export const setNetworkRequestStatus = createAction<boolean>('ott/SET_NETWORK_REQUEST_STATUS');
/** The plans for the total of the merchant's page are on their way. */
export const setIsFetchingPlans = createAction<boolean>('ott/SET_IS_FETCHING_PLANS');
/** Why the merchant's details could not be fetched. */
export const setMerchantError = createAction<Failure | null>('ott/SET_MERCHANT_ERROR');
export const setErrorMessage = createAction<string>('ott/SET_ERROR_MESSAGE');
export const removeErrorMessage = createAction('ott/REMOVE_ERROR_MESSAGE');
