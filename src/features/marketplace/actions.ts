import {createAction} from '@reduxjs/toolkit';
import type {Discount} from '#/api/types/home';

export interface SelectedProduct {
  uuid: string;
  url: string;
  name: string;
  /** In pesos. */
  price?: number;
  discounts?: Discount[] | null;
}

export const setSelectedProduct = createAction<SelectedProduct>('marketplace/SET_SELECTED_PRODUCT');
/** Empties the list of products, so that the shop opens afresh. */
export const resetProducts = createAction('marketplace/RESET_PRODUCTS');
/** Keeps the category that was chosen among the pills of a category screen. */
export const setMarketPlaceDeepLinkParameters = createAction<string>(
  'marketplace/SET_DEEPLINK_PARAMETERS',
);

/** Goes on with a purchase that was begun on the web, before the person signed up. */
export const getCompleteWebMarketplacePurchase = createAction<{
  productHandle?: string;
  screen?: string;
}>('marketplaceHome/GET_COMPLETE_WEB_MARKETPLACE_PURCHASE');

/** Keeps the token of the marketplace, or null when it gave none. */
export const setAccessToken = createAction<string | null>('marketplace/SET_ACCESS_TOKEN');
export const setIsLoading = createAction<boolean>('marketplace/SET_IS_LOADING');

/** The order behind a loan, as the loan's details show it. */
export interface MarketplaceLoanDetails {
  orderId: string;
  purchasedAt: string;
  productName: string;
  productImageUrl: string;
  storeName: string;
  fulfillmentStatus: string;
  orderStatus: string;
  trackingLink?: string | null;
  fulfilledBy?: string | null;
  estimatedDeliveryDate?: string | null;
  deliveryCode?: string | null;
  deliveredAt?: string | null;
  minDeliveryDays?: number;
  maxDeliveryDays?: number;
}

/** Fetches the order of a cart. */
export const getMarketPlaceOrder = createAction<string>('marketplace/GET_ORDER');
export const setLoanDetails = createAction<MarketplaceLoanDetails>('marketplace/SET_LOAN_DETAILS');
export const resetMarketplaceLoanDetails = createAction('marketplace/RESET_LOAN_DETAILS');

/** Ships the cart to the current address. */
export const setCartShippingAddress = createAction('marketplace/SET_CART_SHIPPING_ADDRESS');
/** Ships the cart to the current address, and goes on to the checkout. */
export const getPaymentOptions = createAction('marketplace/GET_PAYMENT_OPTIONS');
