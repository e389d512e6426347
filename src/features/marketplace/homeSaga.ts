import type {Action, PayloadAction} from '@reduxjs/toolkit';
import * as api from '#/api/marketplace';
import {apiSaga, getErrorMessage, requireResponse} from '#/api/requests';
import {all, call, delay, put, select, takeEvery, takeLatest} from '#/core/effects';
import {navigateByName} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {type LoadingFlag, withLoadingFlag} from '#/core/withLoadingFlag';
import {setUpdatePostMarketplaceSignupPath} from '#/features/onboarding/identity-verification/actions';
import {getCompleteWebMarketplacePurchase} from './actions';
import {fetchItems, isRecommended} from './fetchItems';
import * as actions from './homeActions';
import type {MarketplaceItem} from './marketplaceItem';

function* fetchMarketplaceSectionStructure() {
  try {
    const {sections} = yield* requireResponse(api.getMarketplaceSectionStructure);
    yield* put(actions.setMarketplaceHomeSectionsStructure(sections));
  } catch (error) {
    yield* put(actions.setMarketplaceHomeSectionsError(getErrorMessage(error)));
  }
}

/** The number of extra recommendations to request, because some may be sold out. */
const SPARE_ITEMS = 10;

function* fetchSectionItems({
  payload: {idx, source, filter, limit},
}: PayloadAction<actions.SectionItemsRequest>) {
  try {
    const items = yield* call(fetchItems, {
      source,
      filter,
      itemsPerPage: (limit ?? 0) + (isRecommended(source) ? SPARE_ITEMS : 0),
    });
    const shownItems = items.slice(0, limit ?? items.length);
    yield* put(actions.setMarketplaceSectionItems({idx, items: shownItems}));
  } catch (error) {
    yield* put(actions.setMarketplaceSectionError({idx, message: getErrorMessage(error)}));
  }
}

type ItemsAction = ReturnType<typeof actions.getMarketplaceCatalogScreenItems>;

/**
 * Creates a worker that fetches a page of the search or the catalogue. The first page replaces the list,
 * later pages are appended.
 */
const createPageWorker = (
  itemsPerPage: number,
  setIsLoading: LoadingFlag,
  setItems: (items: MarketplaceItem[]) => Action,
  appendItems: typeof setItems,
  setError: (message: string) => Action,
) =>
  function* ({payload}: ItemsAction) {
    const {page = 1} = payload;
    const fetch = function* () {
      const items = yield* call(fetchItems, {...payload, itemsPerPage});
      yield* put(page === 1 ? setItems(items) : appendItems(items));
    };
    yield* withLoadingFlag(setIsLoading, fetch, error => put(setError(getErrorMessage(error))));
  };

const fetchSearchPage = createPageWorker(
  30,
  actions.setMarketplaceSearchScreenLoading,
  actions.setMarketplaceSearchItems,
  actions.appendMarketplaceSearchItems,
  actions.setMarketplaceSearchError,
);

const fetchCatalogPage = createPageWorker(
  20,
  actions.setMarketplaceCatalogScreenLoading,
  actions.setMarketplaceCatalogScreenItems,
  actions.appendMarketplaceCatalogScreenItems,
  actions.setMarketplaceCatalogScreenError,
);

/** Fetches the catalogue's filters. Errors aren't shown, because the catalogue works without filters. */
function* fetchCatalogFilters() {
  try {
    const {categoryFilters} = yield* requireResponse(api.getMarketplaceFilterCategoryConfig);
    yield* put(actions.setMarketplaceCatalogFilterConfig(categoryFilters));
  } catch (error) {
    console.warn('fetchCatalogFilters error:', getErrorMessage(error));
  }
}

function* saveRecentlyViewedProduct({payload: uuid}: PayloadAction<string>) {
  try {
    yield* apiSaga(api.setRecentlyViewedMarketplaceProduct, uuid);
  } catch (error) {
    console.warn('saveRecentlyViewedProduct error:', getErrorMessage(error));
  }
}

const RECENTLY_VIEWED_ITEMS = 25;

function* refreshRecentlyViewed() {
  const {sections} = yield* select(({marketplaceHome}: RootState) => marketplaceHome);
  const source = 'RECENTLY_VIEWED_PRODUCTS';
  const idx = sections?.findIndex(section => section.source === source) ?? -1;
  if (idx >= 0) {
    yield* put(
      actions.getMarketplaceSectionItems({idx, source, filter: {}, limit: RECENTLY_VIEWED_ITEMS}),
    );
  }
}

const WEB_PURCHASE_DELAY_MS = 1000;

/** Continues a purchase that the user started on the website. */
function* completeWebPurchase({
  payload: {productHandle, screen},
}: ReturnType<typeof getCompleteWebMarketplacePurchase>) {
  yield* delay(WEB_PURCHASE_DELAY_MS);
  if (productHandle) {
    navigateByName('MarketplaceProductPage', {deepLinkParams: {handle: productHandle}});
  } else if (screen) {
    navigateByName(screen);
  }
  yield* put(setUpdatePostMarketplaceSignupPath(true));
}

export function* marketplaceHomeSaga() {
  yield* all([
    takeLatest(actions.getMarketplaceHomeSectionStructure, fetchMarketplaceSectionStructure),
    takeEvery(actions.getMarketplaceSectionItems, fetchSectionItems),
    // A new search, or clearing the results, cancels the previous request.
    takeLatest(
      [actions.getMarketplaceSearchItems, actions.clearMarketplaceSearchItems],
      function* (action) {
        if (actions.getMarketplaceSearchItems.match(action)) {
          yield* fetchSearchPage(action);
        }
      },
    ),
    takeLatest(actions.getMarketplaceCatalogScreenItems, fetchCatalogPage),
    takeLatest(actions.getMarketplaceCatalogFilters, fetchCatalogFilters),
    takeEvery(actions.createRecentlyViewedProduct, saveRecentlyViewedProduct),
    takeLatest(actions.getRecentlyViewed, refreshRecentlyViewed),
    takeLatest(getCompleteWebMarketplacePurchase, completeWebPurchase),
  ]);
}
