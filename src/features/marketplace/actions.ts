import {createAction} from '@reduxjs/toolkit';
import type {AddressMX} from '#/api/types/address';
import type {Discount, Product} from '#/api/types/home';
import type {PaymentOption} from '#/api/types/loanOffer';
import type {InAppLoan} from '#/api/types/marketplace';
import {resetMarketplaceLoanDetails} from '#/credit/actions';

// Access.
/** Keeps the token of the marketplace, or null when it gave none. */
export const setAccessToken = createAction<string | null>('marketplace/SET_ACCESS_TOKEN');

// The products that the person looks at.
export interface SelectedProduct {
  uuid: string;
  url: string;
  name: string;
  /** In pesos. */
  price?: number;
  discounts?: Discount[] | null;
  /** The lowest instalment, and how many of them there are. */
  installmentPrice?: number;
  installmentCount?: number;
}

export const setSelectedProduct = createAction<SelectedProduct | null>(
  'marketplace/SET_SELECTED_PRODUCT',
);
/** Remembers the uuids of products that were on screen. */
export const addProductImpressions = createAction<string[]>('marketplace/ADD_PRODUCT_IMPRESSIONS');
/** Keeps the category that was chosen among the pills of a category screen. */
export const setMarketPlaceDeepLinkParameters = createAction<string>(
  'marketplace/SET_DEEPLINK_PARAMETERS',
);

/** Goes on with a purchase that was begun on the web, before the person signed up. */
export const getCompleteWebMarketplacePurchase = createAction<{
  productHandle?: string;
  screen?: string;
}>('marketplaceHome/GET_COMPLETE_WEB_MARKETPLACE_PURCHASE');

export const navigateToSearchableProductAction = createAction<Product>(
  'search/NAVIGATE_TO_SEARCHABLE_PRODUCT',
);

// A purchase, in the order of its steps.
interface ChosenVariant {
  variantId: string;
}

/** Puts a variant into a new cart, and asks where to send it. */
export const createCartWithVariant = createAction<ChosenVariant>(
  'marketplace/createCartAndVariant',
);
/** Puts a variant into a new cart, sends it to the first saved address, and goes on to the checkout. */
export const createCartWithVariantSkipAddressScreen = createAction<ChosenVariant>(
  'marketplace/PURCHASED_ITEM_SKIP_ADDRESS_SCREEN',
);
/** Ships the cart to the current address instead, and goes back to the checkout. */
export const setCartShippingAddress = createAction('marketplace/SET_CART_SHIPPING_ADDRESS');
/** Ships the cart to the current address, and goes on to the checkout. */
export const getPaymentOptions = createAction('marketplace/GET_PAYMENT_OPTIONS');
/** Requests the loan that pays for the cart. */
export const getCreateLoan = createAction<PaymentOption>('marketplace/GET_CREATE_LOAN');
/** Places the order. */
export const getConfirmLoan = createAction('marketplace/GET_CONFIRM_LOAN');
/** The order of a cart was placed, under this number. */
export const placedOrder = createAction<{cartId: string; displayId: number}>(
  'marketplace/PLACED_ORDER',
);
/** The same, though no answer said so. */
export const foundOrder = createAction<string>('marketplace/FOUND_ORDER');
/** Analytics has heard of the order of a cart. */
export const reportedOrder = createAction<string>('marketplace/REPORTED_ORDER');

export interface ProductDetails {
  /** In pesos. */
  amount: number;
  name: string;
  imageUrl?: string | null;
}

/** What a cart comes to, in cents. */
export interface ProductTotalBreakdown {
  /** Keep the odd spelling. */
  shippingTaxtTotal: number;
  shippingTotal: number;
  taxTotal: number;
  subTotal: number;
  total: number;
  discountTotal: number;
}

export const setIsLoading = createAction<boolean>('marketplace/SET_IS_LOADING');
/** Keeps why a step failed, until the next one begins. */
export const setErrorMessage = createAction<string>('marketplace/SET_ERROR_MESSAGE');
export const setCartId = createAction<string>('marketplace/SET_CART_ID');
/** Keeps the variant that is in the cart. */
export const setVariantId = createAction<string>('marketplace/SET_VARIANT_ID');
/** Keeps where the cart goes, once it is known what that costs; null until then. */
export const setShippingAddress = createAction<AddressMX | null>(
  'marketplace/SET_SHIPPING_ADDRESS',
);
export const setProductTotalBreakdown = createAction<ProductTotalBreakdown>(
  'marketplace/SET_PRODUCT_TOTAL_BREAKDOWN',
);
export const setProductDetails = createAction<ProductDetails>('marketplace/SET_PRODUCT_DETAILS');
/** Keeps the plans for a cart. None of them is chosen yet. */
export const setPaymentOptions = createAction<PaymentOption[]>('marketplace/SET_PAYMENT_OPTIONS');
/** Keeps the plan that the loan was made for. */
export const setSelectedPaymentOption = createAction<PaymentOption>(
  'marketplace/SET_SELECTED_PAYMENT_OPTION',
);
export const setCreateLoanResponse = createAction<InAppLoan | null>(
  'marketplace/SET_CREATE_LOAN_RESPONSE',
);
/** Clears the loan of the current purchase, even while it is being requested. */
export const resetLoanDetails = resetMarketplaceLoanDetails;

// The sheet that explains the credit for the shop. It opens automatically once per phone.
export const getCreditInfoDrawerShowed = createAction(
  'marketplace/FETCH_CREDIT_INFO_DRAWER_SHOWED',
);
export const saveCreditInfoDrawerShowed = createAction<boolean>(
  'marketplace/SAVE_CREDIT_INFO_DRAWER_SHOWED',
);
export const setCreditInfoDrawerShowed = createAction<boolean>(
  'marketplace/SET_CREDIT_INFO_DRAWER_SHOWED',
);
