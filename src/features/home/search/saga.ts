import type {PayloadAction} from '@reduxjs/toolkit';
import {getProductGroup, performSearch} from '#/api/home';
import {getErrorMessage, handleApiError, requireResponse} from '#/api/requests';
import type {Product, SearchRequest} from '#/api/types/home';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, delay, put, race, take, takeLatest, takeLatestDistinct} from '#/core/effects';
import {unlessLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {openProduct} from '#/features/in-store/entry/openProduct';
import {navigateToSearchableProductAction} from '#/features/marketplace/actions';
import {randomUuid} from '#/platform/randomUuid';
import * as actions from './actions';

const PAUSE_MS = 500;

function* waitForPause({searchString, searchTypes}: SearchRequest) {
  yield* delay(PAUSE_MS);
  const intentId = randomUuid();
  yield* put(actions.setIntentId(intentId));
  yield* put(
    emitAnalyticEventAction({
      name: 'SEARCH_PRODUCT',
      params: {searchString, category: searchTypes.join(','), intentId},
    }),
  );
}

function* requestSearch(request: SearchRequest) {
  const {searchString, searchTypes} = request;
  const response = yield* requireResponse(performSearch, request);
  if (!searchString) {
    yield* put(actions.setTopMerchants(response));
    return;
  }
  yield* put(
    request.pageNumber > 0
      ? actions.appendSearchResult(response)
      : actions.setSearchResult(response),
  );
  yield* put(
    emitAnalyticEventAction({
      name: 'SEARCH_V2_GET_REQUEST_SUCCESS',
      params: {
        id: randomUuid(),
        searchString,
        searchType: searchTypes.join(','),
        searchCount: String(response.result.length),
      },
    }),
  );
}

/** Cancels the search when the user clears the text or leaves the screen. */
const cancelOnReset = (work: () => Generator) =>
  race([call(work), take(actions.resetSearchResult)]);

type SearchAction = ReturnType<typeof actions.getSearch | typeof actions.getSearchAfterPause>;

function* fetchSearch(action: SearchAction) {
  yield* withLoadingFlag(
    actions.setIsLoading,
    function* () {
      if (actions.getSearchAfterPause.match(action)) {
        yield* call(waitForPause, action.payload);
      }
      yield* call(requestSearch, action.payload);
    },
    error => put(actions.setSearchError(getErrorMessage(error))),
  );
}

/** Handles searches. A newer search cancels the previous one. */
export function* searchSaga() {
  yield* takeLatest([actions.getSearch, actions.getSearchAfterPause], action =>
    cancelOnReset(() => fetchSearch(action)),
  );
}

function* openProductGroup(uuid: string) {
  const group = yield* unlessLeft(() => requireResponse(getProductGroup, uuid));
  if (group) {
    yield* call(openProduct, group);
  }
}

function* navigateToSearchableProduct({payload: product}: PayloadAction<Product>) {
  const {isMarketplace, uuid} = product;
  if (isMarketplace) {
    yield* call(openProduct, product);
  } else {
    yield* withLoadingFlag(
      [() => actions.setOpeningUuid(uuid), () => actions.setOpeningUuid(null)],
      () => openProductGroup(uuid),
      handleApiError,
    );
  }
}

export function* navigateToSearchableProductSaga() {
  yield* takeLatestDistinct(navigateToSearchableProductAction, navigateToSearchableProduct);
}
