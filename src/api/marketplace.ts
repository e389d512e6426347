import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  CREATE_MARKETPLACE_LOAN,
  GET_MARKETPLACE_CATALOG_FILTERS,
  GET_MARKETPLACE_DISCOUNTED_PRODUCTS,
  GET_MARKETPLACE_HOME_SECTIONS_STRUCTURE,
  GET_MARKETPLACE_PAYMENT_OPTIONS,
  GET_MARKETPLACE_RECOMMENDED_PRODUCTS,
  GET_RECENTLY_VIEWED_PRODUCTS,
  SAVE_MARKETPLACE_RECENTLY_VIEWED,
  SEARCH,
} from '#/api/endpoints';
import {
  catalogFilters,
  inAppPaymentOptions,
  loanOffer,
  marketplaceProducts,
  marketplaceSections,
} from '#/api/responseDefaults';
import type {
  DiscountedProductsRequest,
  InAppLoan,
  InAppLoanRequest,
  InAppPaymentOptionsRequest,
  ProductSearchRequest,
  RecommendedProductsRequest,
} from '#/api/types/marketplace';

export const getMarketPlaceProducts = (request: ProductSearchRequest) =>
  withDefaults(marketplaceProducts, TavuApiClient.post(SEARCH, request));

export const getMarketplaceDiscountedProducts = (request: DiscountedProductsRequest) =>
  withDefaults(
    marketplaceProducts,
    TavuApiClient.post(GET_MARKETPLACE_DISCOUNTED_PRODUCTS, request),
  );

export const getMarketplaceRecommendedProducts = (request: RecommendedProductsRequest) =>
  withDefaults(
    marketplaceProducts,
    TavuApiClient.post(GET_MARKETPLACE_RECOMMENDED_PRODUCTS, request),
  );

export const getMarketplaceRecentlyViewedProducts = () =>
  withDefaults(marketplaceProducts, TavuApiClient.post(GET_RECENTLY_VIEWED_PRODUCTS));

export const setRecentlyViewedMarketplaceProduct = (productId: string) =>
  TavuApiClient.post(SAVE_MARKETPLACE_RECENTLY_VIEWED, {productId});

export const getMarketplaceSectionStructure = () =>
  withDefaults(marketplaceSections, shortTimeout.get(GET_MARKETPLACE_HOME_SECTIONS_STRUCTURE));

export const getMarketplaceFilterCategoryConfig = () =>
  withDefaults(catalogFilters, shortTimeout.get(GET_MARKETPLACE_CATALOG_FILTERS));

export const getInAppPaymentOptions = (request: InAppPaymentOptionsRequest) =>
  withDefaults(inAppPaymentOptions, shortTimeout.post(GET_MARKETPLACE_PAYMENT_OPTIONS, request));

export const createInAppBnplLoan = (request: InAppLoanRequest) =>
  withDefaults<InAppLoan>(loanOffer, shortTimeout.post(CREATE_MARKETPLACE_LOAN, request));

/** No screen uses this request, because placing the order also confirms its loan. */
export const confirmInAppBnplLoan = (request: object) =>
  TavuApiClient.put(CREATE_MARKETPLACE_LOAN, request);
