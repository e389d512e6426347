import {createAction} from '@reduxjs/toolkit';
import type {CommerceCategory} from '#/api/types/commerce';
import type {MarketplaceProducts, ProductSearchRequest} from '#/api/types/marketplace';

/** Fetches a page of products, and cancels the previous request. */
export const getProducts = createAction<ProductSearchRequest>('marketplace/GET_PRODUCTS');
export const setProducts = createAction<MarketplaceProducts>('search/SET_PRODUCTS');
export const appendProducts = createAction<MarketplaceProducts>('search/APPEND_PRODUCTS');
/** Empties the list of products, so that old products aren't shown while new ones load. */
export const resetProducts = createAction('marketplace/RESET_PRODUCTS');
export const setProductsError = createAction<string>('marketplace/SET_PRODUCTS_ERROR');
export const setIsMarketplaceHomescreenLoading = createAction<boolean>(
  'marketplace/SET_IS_MARKETPLACE_HOMESCREEN_LOADING',
);

export const getProductCategories = createAction('marketplace/GET_PRODUCT_CATEGORIES');
export const setProductCategories = createAction<CommerceCategory[]>(
  'marketplace/SET_PRODUCT_CATEGORIES',
);
