import {createAction} from '@reduxjs/toolkit';
import type {AddressMX} from '#/api/types/address';
import type {Discount, Product} from '#/api/types/home';
import type {PaymentOption} from '#/api/types/loanOffer';
import type {InAppLoan} from '#/api/types/marketplace';
import {resetMarketplaceLoanDetails} from '#/credit/actions';

/** Stores the marketplace's access token, or null if it couldn't be obtained. */
export const setAccessToken = createAction<string | null>('marketplace/SET_ACCESS_TOKEN');

export interface SelectedProduct {
  uuid: string;
  url: string;
  name: string;
  /** The price in pesos, before discounts. */
  price?: number;
  discounts?: Discount[] | null;
  /** The amount of each instalment in pesos, for the plan with the lowest instalments. */
  installmentPrice?: number;
  installmentCount?: number;
}

export const setSelectedProduct = createAction<SelectedProduct | null>(
  'marketplace/SET_SELECTED_PRODUCT',
);
/** Stores the uuids of products that have been on screen. */
export const addProductImpressions = createAction<string[]>('marketplace/ADD_PRODUCT_IMPRESSIONS');
/** Stores the category that the user has selected on a category screen. */
export const setMarketPlaceDeepLinkParameters = createAction<string>(
  'marketplace/SET_DEEPLINK_PARAMETERS',
);

/** Continues a purchase that the user started on the website before they signed up. */
export const getCompleteWebMarketplacePurchase = createAction<{
  productHandle?: string;
  screen?: string;
}>('marketplaceHome/GET_COMPLETE_WEB_MARKETPLACE_PURCHASE');

export const navigateToSearchableProductAction = createAction<Product>(
  'search/NAVIGATE_TO_SEARCHABLE_PRODUCT',
);

interface ChosenVariant {
  variantId: string;
}

/** Puts a product variant into a new cart, then lets the user choose the shipping address. */
export const createCartWithVariant = createAction<ChosenVariant>(
  'marketplace/createCartAndVariant',
);
/**
 * Puts a product variant into a new cart, ships the cart to the first saved address, and opens the checkout.
 */
export const createCartWithVariantSkipAddressScreen = createAction<ChosenVariant>(
  'marketplace/PURCHASED_ITEM_SKIP_ADDRESS_SCREEN',
);
/** Changes the cart's shipping address to the one that the user has selected, and returns to the checkout. */
export const setCartShippingAddress = createAction('marketplace/SET_CART_SHIPPING_ADDRESS');
/** Sets the cart's shipping address to the one that the user has confirmed, and opens the checkout. */
export const getPaymentOptions = createAction('marketplace/GET_PAYMENT_OPTIONS');
/** Requests a loan with this plan, to pay for the cart. The loan isn't binding before the order is placed. */
export const getCreateLoan = createAction<PaymentOption>('marketplace/GET_CREATE_LOAN');
/** Places the order, which makes the loan binding. */
export const getConfirmLoan = createAction('marketplace/GET_CONFIRM_LOAN');
/** The cart with this id has already been ordered, so it can't be used again. */
export const foundOrder = createAction<string>('marketplace/FOUND_ORDER');

export interface ProductDetails {
  /** The cart's total in pesos. */
  amount: number;
  name: string;
  imageUrl?: string | null;
}

/** The amounts of a cart, in cents. */
export interface ProductTotalBreakdown {
  /** Don't correct this misspelt name. */
  shippingTaxtTotal: number;
  shippingTotal: number;
  taxTotal: number;
  subTotal: number;
  total: number;
  discountTotal: number;
}

export const setIsLoading = createAction<boolean>('marketplace/SET_IS_LOADING');
/** Stores why a step of the purchase failed. The message is cleared when the next step starts. */
export const setErrorMessage = createAction<string>('marketplace/SET_ERROR_MESSAGE');
export const setCartId = createAction<string>('marketplace/SET_CART_ID');
/** Continues the purchase with a new cart that contains the same product. */
export const replacedCart = createAction<string>('marketplace/REPLACED_CART');
/** Set to true before each change of the cart, and to false after its success. */
export const setIsCartChanging = createAction<boolean>('marketplace/SET_IS_CART_CHANGING');
/** Stores the product variant that is in the cart. */
export const setVariantId = createAction<string>('marketplace/SET_VARIANT_ID');
/** Stores the cart's shipping address, or null until the shipping costs are known. */
export const setShippingAddress = createAction<AddressMX | null>(
  'marketplace/SET_SHIPPING_ADDRESS',
);
export const setProductTotalBreakdown = createAction<ProductTotalBreakdown>(
  'marketplace/SET_PRODUCT_TOTAL_BREAKDOWN',
);
export const setProductDetails = createAction<ProductDetails>('marketplace/SET_PRODUCT_DETAILS');
/** Stores the plans for the cart, and clears the selected plan. */
export const setPaymentOptions = createAction<PaymentOption[]>('marketplace/SET_PAYMENT_OPTIONS');
/** Stores the plan of the current loan. */
export const setSelectedPaymentOption = createAction<PaymentOption>(
  'marketplace/SET_SELECTED_PAYMENT_OPTION',
);
export const setCreateLoanResponse = createAction<InAppLoan | null>(
  'marketplace/SET_CREATE_LOAN_RESPONSE',
);
/** Clears the loan of the current purchase. If a request for a loan is pending, its response is ignored. */
export const resetLoanDetails = resetMarketplaceLoanDetails;

// These actions remember whether the explanation of the marketplace credit was shown on this phone.
export const getCreditInfoDrawerShowed = createAction(
  'marketplace/FETCH_CREDIT_INFO_DRAWER_SHOWED',
);
export const saveCreditInfoDrawerShowed = createAction<boolean>(
  'marketplace/SAVE_CREDIT_INFO_DRAWER_SHOWED',
);
export const setCreditInfoDrawerShowed = createAction<boolean>(
  'marketplace/SET_CREDIT_INFO_DRAWER_SHOWED',
);
