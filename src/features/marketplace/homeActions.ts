import {createAction} from '@reduxjs/toolkit';
import type {
  CatalogFilter,
  MarketplaceFilter,
  MarketplaceSection,
  SectionDataSource,
} from '#/api/types/marketplace';
import type {MarketplaceItem} from './marketplaceItem';

export const getMarketplaceHomeSectionStructure = createAction(
  'marketplaceHome/GET_MARKETPLACE_HOME_SECTION_STRUCTURE',
);
export const setMarketplaceHomeSectionsStructure = createAction<MarketplaceSection[]>(
  'marketplaceHome/UPDATE_MARKETPLACE_HOME_SECTION_STRUCTURE',
);
export const setMarketplaceHomeSectionsError = createAction<string>(
  'marketplaceHome/SET_MARKETPLACE_HOME_SECTIONS_ERROR',
);

export interface SectionItemsRequest {
  /** The section's index on the marketplace tab. */
  idx: number;
  source: SectionDataSource;
  filter?: MarketplaceFilter | null;
  limit?: number | null;
}

export const getMarketplaceSectionItems = createAction<SectionItemsRequest>(
  'marketplaceHome/GET_MARKETPLACE_SECTION_ITEMS',
);
export const setMarketplaceSectionItems = createAction<{idx: number; items: MarketplaceItem[]}>(
  'marketplaceHome/SET_MARKETPLACE_SECTION_ITEMS',
);
export const setMarketplaceSectionError = createAction<{idx: number; message: string}>(
  'marketplaceHome/SET_MARKETPLACE_SECTION_ERROR',
);

/** Reports to the back end that the user has opened the product with this uuid. */
export const createRecentlyViewedProduct = createAction<string>(
  'marketplaceHome/CREATE_RECENTLY_VIEWED_PRODUCT',
);
/** Refetches the section with the recently viewed products. */
export const getRecentlyViewed = createAction('marketplaceHome/GET_RECENTLY_VIEWED');

/** Requests a page of items for the search or the catalogue. */
interface ItemsRequest {
  source: SectionDataSource;
  filter?: MarketplaceFilter | null;
  /** The page's number, starting at 1. The first page replaces the list, later pages are appended. */
  page?: number;
}

export const getMarketplaceSearchItems = createAction<ItemsRequest>(
  'marketplaceHome/GET_MARKETPLACE_SEARCH_ITEMS',
);
export const setMarketplaceSearchScreenLoading = createAction<boolean>(
  'marketplaceHome/SET_MARKETPLACE_SEARCH_SCREEN_LOADING',
);
export const setMarketplaceSearchItems = createAction<MarketplaceItem[]>(
  'marketplaceHome/SET_MARKETPLACE_SEARCH_ITEMS',
);
export const appendMarketplaceSearchItems = createAction<MarketplaceItem[]>(
  'marketplaceHome/APPEND_MARKETPLACE_SEARCH_ITEMS',
);
/** Clears the search results, and cancels a pending request. */
export const clearMarketplaceSearchItems = createAction(
  'marketplaceHome/CLEAR_MARKETPLACE_SEARCH_ITEMS',
);
export const setMarketplaceSearchError = createAction<string>(
  'marketplaceHome/SET_MARKETPLACE_SEARCH_ERROR',
);
/** Adds categories to which the user can limit the search. */
export const setMarketplaceCategoryItems = createAction<MarketplaceItem[]>(
  'marketplaceHome/SET_MARKETPLACE_CATEGORY_ITEMS',
);
/**
 * Selects the categories to which the search is limited when it opens. The payload contains their ids,
 * separated by commas.
 */
export const setSelectedMarketplaceCategoryId = createAction<string | null>(
  'marketplace/SET_SELECTED_MARKETPLACE_CATEGORY_ID',
);
export const removeSelectedCategoryId = createAction(
  'marketplace/REMOVE_SELECTED_MARKETPLACE_CATEGORY_ID',
);

export const getMarketplaceCatalogScreenItems = createAction<ItemsRequest & {sortBy?: string}>(
  'marketplaceHome/GET_MARKETPLACE_CATALOG_SCREEN_ITEMS',
);
export const setMarketplaceCatalogScreenLoading = createAction<boolean>(
  'marketplaceHome/SET_MARKETPLACE_CATALOG_SCREEN_LOADING',
);
export const setMarketplaceCatalogScreenItems = createAction<MarketplaceItem[]>(
  'marketplaceHome/SET_MARKETPLACE_CATALOG_SCREEN_ITEMS',
);
export const appendMarketplaceCatalogScreenItems = createAction<MarketplaceItem[]>(
  'marketplaceHome/APPEND_MARKETPLACE_CATALOG_SCREEN_ITEMS',
);
export const setMarketplaceCatalogScreenError = createAction<string>(
  'marketplaceHome/SET_MARKETPLACE_CATALOG_SCREEN_ERROR',
);
export const getMarketplaceCatalogFilters = createAction(
  'marketplace/GET_MARKETPLACE_CATEGORY_FILTERS',
);
export const setMarketplaceCatalogFilterConfig = createAction<CatalogFilter[]>(
  'marketplace/SET_MARKETPLACE_CATEGORY_FILTERS',
);
