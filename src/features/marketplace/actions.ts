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
