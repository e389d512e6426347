import {createAction} from '@reduxjs/toolkit';
import type {Icon, MobileInjectionParameters, Product} from '#/api/types/home';

/** Opens whatever a card stands for: a biller, a thing to buy or a merchant. */
export const goToProduct = createAction<{product: Product; navigationTitle?: string}>(
  'ott/GO_TO_PRODUCT',
);

/** A merchant without a product is one that the person has yet to name. */
export type MerchantToOpen = Partial<Product> & {inStore: boolean};

export const goToMerchantView = createAction<MerchantToOpen>('ott/GO_TO_MERCHANT_VIEW');

/** Begins a purchase: nothing of the purchase before it is left. */
export const setMerchantUuid = createAction<string>('ott/SET_MERCHANT_UUID');

export interface IntegrationDetails {
  merchantName: string;
  url: string;
  isOTT: boolean;
  icon?: Icon | null;
  mobileInjectionParameters?: MobileInjectionParameters | null;
  deepLinkUrl?: string | null;
}

export const updateMerchantDetails = createAction<IntegrationDetails>(
  'directIntegration/UPDATE_MERCHANT_DETAILS',
);
