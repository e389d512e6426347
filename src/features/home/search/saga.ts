import {getProductGroup, performSearch} from '#/api/home';
import {executeSaga, getErrorMessage, requireAnswer} from '#/api/requests';
import type {SearchRequest} from '#/api/types/home';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, delay, put, takeLatest} from '#/core/effects';
import {whileMarked} from '#/core/whileMarked';
import {openProduct} from '#/features/in-store/entry/openProduct';
import {navigateToSearchableProductAction} from '#/features/marketplace/actions';
import {randomUuid} from '#/platform/randomUuid';
import {refusePayNow} from '../components/refusePayNow';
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
  const answer = yield* requireAnswer(performSearch, request);
  if (!searchString) {
    yield* put(actions.setTopMerchants(answer));
    return;
  }
  yield* put(
    request.pageNumber > 0 ? actions.appendSearchResult(answer) : actions.setSearchResult(answer),
  );
  yield* put(
    emitAnalyticEventAction({
      name: 'SEARCH_V2_GET_REQUEST_SUCCESS',
      params: {
        id: randomUuid(),
        searchString,
        searchType: searchTypes.join(','),
        searchCount: String(answer.result.length),
      },
    }),
  );
}

type SearchAction = ReturnType<
  typeof actions.getSearch | typeof actions.getSearchAfterPause | typeof actions.resetSearchResult
>;

function* fetchSearch(action: SearchAction) {
  if (actions.resetSearchResult.match(action)) {
    return;
  }
  yield* whileMarked(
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

/** The latest text wins: earlier searches are dropped. */
export function* searchSaga() {
  yield* takeLatest(
    [actions.getSearch, actions.getSearchAfterPause, actions.resetSearchResult],
    fetchSearch,
  );
}

function* fetchProductGroup(uuid: string) {
  const group = yield* requireAnswer(getProductGroup, uuid);
  if (group.disabled) {
    refusePayNow(group.title);
  } else {
    yield* call(openProduct, group);
  }
}

function* navigateToSearchableProduct(
  action: ReturnType<typeof navigateToSearchableProductAction | typeof actions.resetSearchResult>,
) {
  if (actions.resetSearchResult.match(action)) {
    return;
  }
  const {payload: product} = action;
  if (product.isMarketplace) {
    yield* call(openProduct, product);
  } else {
    yield* call(executeSaga, () => fetchProductGroup(product.uuid));
  }
}

/** Stops if the user leaves the search or chooses something else. */
export function* navigateToSearchableProductSaga() {
  yield* takeLatest(
    [navigateToSearchableProductAction, actions.resetSearchResult],
    navigateToSearchableProduct,
  );
}
