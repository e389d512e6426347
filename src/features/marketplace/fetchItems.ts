import * as api from '#/api/marketplace';
import {MarketplaceApiClient} from '#/api/marketplaceClient';
import {requireResponse} from '#/api/requests';
import type {
  MarketplaceFilter,
  MarketplaceProducts,
  RecommendedProductsRequest,
  SectionDataSource,
} from '#/api/types/marketplace';
import {call, put, type SagaGenerator} from '#/core/effects';
import {setMarketplaceCategoryItems} from './homeActions';
import {
  type MarketplaceItem,
  toCategoryItem,
  toCollectionItem,
  toProductItem,
} from './marketplaceItem';

interface Query {
  source: SectionDataSource;
  filter?: MarketplaceFilter | null;
  page?: number;
  itemsPerPage?: number;
  sortBy?: string;
}

const DEFAULT_ITEMS = 10;

const recommenders: Partial<Record<SectionDataSource, RecommendedProductsRequest['recommender']>> =
  {
    RECOMMENDED_PRODUCTS: 'RECOMMENDED_FOR_YOU',
    MOST_VIEWED_PRODUCTS: 'MOST_VIEWED',
    BEST_SELLER_PRODUCTS: 'BEST_SELLERS',
  };

export const isRecommended = (source: SectionDataSource): boolean => source in recommenders;

function* fetchCategories(): SagaGenerator<MarketplaceItem[]> {
  const response = yield* requireResponse(MarketplaceApiClient.productCategories.list, {});
  const items = response.product_categories
    .filter(category => !category.parent_category_id)
    .map(toCategoryItem);
  yield* put(setMarketplaceCategoryItems(items));
  return items;
}

function* fetchCollections(limit: number): SagaGenerator<MarketplaceItem[]> {
  const response = yield* requireResponse(MarketplaceApiClient.collections.list, limit);
  return response.collections.map(toCollectionItem);
}

/** The request parameters for a page of products. A minimum or maximum price of 0 means no limit. */
const describePage = ({filter, page = 1, itemsPerPage, sortBy}: Query) => ({
  pageNumber: page,
  itemsPerPage: itemsPerPage || DEFAULT_ITEMS,
  maxPrice: filter?.maxPrice || null,
  minPrice: filter?.minPrice || null,
  sortBy: sortBy || 'rank:asc',
});

const readProducts = (response: MarketplaceProducts) => response.result.map(toProductItem);

function* searchProducts(query: Query): SagaGenerator<MarketplaceItem[]> {
  const {search = '', categories = [], collections = []} = query.filter ?? {};
  const response = yield* requireResponse(api.getMarketPlaceProducts, {
    searchString: search,
    searchTypes: ['MARKETPLACE' as const],
    categories,
    collections,
    ...describePage(query),
  });
  return response.result.map(product => ({
    ...toProductItem(product),
    badgeTypes: product.badgeTypes ?? [],
  }));
}

/** Fetches a page of items for a section, the catalogue or the search. */
export function* fetchItems(query: Query): SagaGenerator<MarketplaceItem[]> {
  const {source, filter, itemsPerPage} = query;
  const recommender = recommenders[source];
  if (recommender) {
    const response = yield* requireResponse(api.getMarketplaceRecommendedProducts, {
      ...describePage(query),
      recommender,
      categories: filter?.categories ?? null,
      collections: filter?.collections ?? null,
    });
    return readProducts(response);
  }
  switch (source) {
    case 'CATEGORIES':
      return yield* call(fetchCategories);
    case 'COLLECTIONS':
      return yield* call(fetchCollections, itemsPerPage || DEFAULT_ITEMS);
    case 'PRODUCTS':
      return yield* call(searchProducts, query);
    case 'DISCOUNTED_PRODUCTS':
      return readProducts(
        yield* requireResponse(api.getMarketplaceDiscountedProducts, describePage(query)),
      );
    case 'RECENTLY_VIEWED_PRODUCTS':
      return readProducts(yield* requireResponse(api.getMarketplaceRecentlyViewedProducts));
    default:
      return [];
  }
}
