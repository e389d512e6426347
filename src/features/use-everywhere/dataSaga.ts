import type {PayloadAction} from '@reduxjs/toolkit';
import {fetchRecord, requireResponse, storeResponse} from '#/api/requests';
import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import * as api from '#/api/useEverywhere';
import {getInvalidations} from '#/core/cachedRecords';
import {
  all,
  call,
  put,
  race,
  type SagaGenerator,
  select,
  spawn,
  take,
  takeEvery,
  takeLatest,
  takeLatestDistinct,
} from '#/core/effects';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {unlessLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {getStatementDetails, getStatementDetailsV2} from '#/credit/actions';
import {loadingFlag} from '#/credit/loadingFlag';
import {getLoanDetailsResponse} from '#/credit/saga';
import * as actions from './actions';
import {fetchForScreen, runInBackground, runUserRequest} from './requests';
import {getUseEverywhere} from './selectors';

/** Fetches the card details. Doesn't cache them if the card was changed while the request was in flight. */
export function* fetchDetails(): SagaGenerator<UseEverywhereDetails> {
  const invalidations = yield* select(getInvalidations, 'card');
  const response = yield* requireResponse(api.getUseEverywhereDetails);
  if (invalidations === (yield* select(getInvalidations, 'card'))) {
    yield* put(actions.setUseEverywhereDetails(response));
  }
  return response;
}

const fetchTransactionsOverview = () =>
  storeResponse(actions.setTransactionsOverview, api.getTransactionsOverview);

const fetchRecentStatements = () =>
  storeResponse(actions.setRecentStatements, api.getRecentStatements);

/** Fetches a purchase. If the screen already shows it, refetches it in the background. */
function* fetchTransactionDetails(request: PayloadAction<string>) {
  const {selectedTransaction} = yield* select(getUseEverywhere);
  const fetch = function* () {
    const response = yield* requireResponse(api.getTransactionDetails, request.payload);
    yield* put(actions.setSelectedTransaction(response));
  };
  yield* selectedTransaction ? runInBackground(fetch) : fetchForScreen(request, fetch);
}

interface Statement {
  routeName: 'UseEverywhereStatementDetails' | 'UseEverywhereStatementDetailsV2';
  cached: {key: string} | null;
  /** Caches the statement, and returns its title. */
  fetch: () => SagaGenerator<string>;
}

/** Opens a statement. If the screen already shows it, refetches it in the background. */
function* openStatement(request: PayloadAction<string>, {routeName, cached, fetch}: Statement) {
  if (cached?.key === request.payload && getCurrentScreen()?.name === routeName) {
    // Refetch in a separate task. Otherwise, `takeLatestDistinct` would ignore a second request for the same
    // statement while the first one is in flight.
    yield* spawn(() => race([call(runInBackground, fetch), take(request.type)]));
    return;
  }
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
  const key = request.payload;
  yield* openStatement(request, {
    routeName: 'UseEverywhereStatementDetails',
    cached: (yield* select(getUseEverywhere)).selectedStatement,
    *fetch() {
      const response = yield* requireResponse(api.getStatementDetails, key);
      yield* put(actions.setSelectedStatement({...response, key}));
      return response.formattedCycleDates;
    },
  });
}

function* fetchStatementDetailsV2(request: PayloadAction<string>) {
  const key = request.payload;
  yield* openStatement(request, {
    routeName: 'UseEverywhereStatementDetailsV2',
    cached: (yield* select(getUseEverywhere)).selectedStatementV2,
    *fetch() {
      const response = yield* requireResponse(api.getUseEverywhereTransactionDetailsV2, key);
      yield* put(actions.setSelectedStatementV2({...response, key}));
      return response.overview.dateValue;
    },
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
    takeEvery(actions.getTransactionsOverview, request =>
      fetchRecord('purchases', fetchTransactionsOverview, request),
    ),
    takeEvery(actions.getRecentStatements, request =>
      fetchRecord('statements', fetchRecentStatements, request),
    ),
    takeLatest(actions.getTransactionDetails, fetchTransactionDetails),
    takeLatestDistinct(getStatementDetails, fetchStatementDetails),
    takeLatestDistinct(getStatementDetailsV2, fetchStatementDetailsV2),
    takeLatestDistinct(actions.getLoanDetails, fetchLoanDetails),
  ]);
}
