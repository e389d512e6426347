import type {PayloadAction} from '@reduxjs/toolkit';
import {fetchRecord, requireResponse, storeResponse} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {type FetchRequest, getInvalidations} from '#/core/cachedRecords';
import {
  all,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLatest,
  takeLatestDistinct,
} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {unlessLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {getStatementDetails, getStatementDetailsV2} from '#/credit/actions';
import {loadingFlag} from '#/credit/loadingFlag';
import {getLoanDetailsResponse} from '#/credit/saga';
import * as actions from './actions';
import {fetchForScreen, runUserRequest} from './requests';

/** Fetches the card details. Doesn't cache them if the card was changed while the request was in flight. */
export function* fetchDetails() {
  const invalidations = yield* select(getInvalidations, 'card');
  const response = yield* requireResponse(api.getUseEverywhereDetails);
  if (invalidations === (yield* select(getInvalidations, 'card'))) {
    yield* put(actions.setUseEverywhereDetails(response));
  }
}

const storeOverview = () =>
  storeResponse(actions.setTransactionsOverview, api.getTransactionsOverview);

export const fetchTransactionsOverview = (request: FetchRequest) =>
  fetchRecord('purchases', storeOverview, request);

const storeRecentStatements = () =>
  storeResponse(actions.setRecentStatements, api.getRecentStatements);

export const fetchRecentStatements = (request: FetchRequest) =>
  fetchRecord('statements', storeRecentStatements, request);

function* fetchTransactionDetails(request: PayloadAction<string>) {
  yield* fetchForScreen(request, () =>
    storeResponse(actions.setSelectedTransaction, () => api.getTransactionDetails(request.payload)),
  );
}

/** Fetches a statement, and opens it with the title that `fetch` returns. */
function* openStatement(
  request: PayloadAction<string>,
  routeName: 'UseEverywhereStatementDetails' | 'UseEverywhereStatementDetailsV2',
  fetch: () => SagaGenerator<string>,
) {
  const open = function* () {
    const title = yield* unlessLeft(fetch);
    if (title !== undefined) {
      navigate({routeName, params: {title}});
    }
  };
  // The payments tab also lists statements, and shows a spinner while this loading flag is set.
  yield* withLoadingFlag(loadingFlag, () => runUserRequest(request, open));
}

function* fetchStatementDetails(request: PayloadAction<string>) {
  yield* openStatement(request, 'UseEverywhereStatementDetails', function* () {
    const response = yield* requireResponse(api.getStatementDetails, request.payload);
    yield* put(actions.setSelectedStatement(response));
    return response.formattedCycleDates;
  });
}

function* fetchStatementDetailsV2(request: PayloadAction<string>) {
  const key = request.payload;
  yield* openStatement(request, 'UseEverywhereStatementDetailsV2', function* () {
    const response = yield* requireResponse(api.getUseEverywhereTransactionDetailsV2, key);
    yield* put(actions.setSelectedStatementV2({...response, key}));
    return response.overview.dateValue;
  });
}

function* fetchLoanDetails(request: PayloadAction<string>) {
  yield* runUserRequest(request, () => getLoanDetailsResponse(request));
}

export function* dataSaga() {
  yield* all([
    takeEvery(actions.getUseEverywhereDetails, request =>
      fetchRecord('card', fetchDetails, request),
    ),
    takeEvery(actions.getTransactionsOverview, fetchTransactionsOverview),
    takeEvery(actions.getRecentStatements, fetchRecentStatements),
    takeLatest(actions.getTransactionDetails, fetchTransactionDetails),
    takeLatestDistinct(getStatementDetails, fetchStatementDetails),
    takeLatestDistinct(getStatementDetailsV2, fetchStatementDetailsV2),
    takeLatestDistinct(actions.getLoanDetails, fetchLoanDetails),
  ]);
}
