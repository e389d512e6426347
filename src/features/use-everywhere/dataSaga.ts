import type {PayloadAction} from '@reduxjs/toolkit';
import {reportUnlessApiError, requireResponse, storeResponse} from '#/api/requests';
import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import * as api from '#/api/useEverywhere';
import {bringUpToDate, getInvalidations, isFetching, isStale} from '#/core/cachedRecords';
import {cameToFront} from '#/core/cameToFront';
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
  takeLeading,
} from '#/core/effects';
import {getCurrentScreen, navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {unlessLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {getStatementDetails, getStatementDetailsV2} from '#/credit/actions';
import {loadingFlag} from '#/credit/loadingFlag';
import {getLoanDetailsResponse} from '#/credit/saga';
import * as actions from './actions';
import {load, runUserRequest, update} from './requests';
import {getUseEverywhere} from './selectors';

/** An answer that was overtaken by a change isn't kept: the app knows better already. */
export function* fetchDetails(): SagaGenerator<UseEverywhereDetails> {
  const invalidations = yield* select(getInvalidations, 'card');
  const answer = yield* requireResponse(api.getUseEverywhereDetails);
  if (invalidations === (yield* select(getInvalidations, 'card'))) {
    yield* put(actions.setUseEverywhereDetails(answer));
  }
  return answer;
}

/**
 * The card may have been frozen or ordered on another phone, which the bootstrap payload doesn't show. But
 * nothing is known to have changed, so the card isn't marked as stale, even if the request fails.
 */
function* refetchDetailsInBackground() {
  const state = yield* select((state: RootState) => state);
  if (state.useEverywhere.details && !isStale(state, 'card') && !isFetching(state, 'card')) {
    try {
      yield* call(fetchDetails);
    } catch (error) {
      reportUnlessApiError(error);
    }
  }
}

// A notice on the screens tells when these could not be fetched anew.

function* fetchUseEverywhereDetails() {
  yield* bringUpToDate('card', () => update(fetchDetails));
}

function* fetchTransactionsOverview() {
  yield* bringUpToDate('purchases', () =>
    update(() => storeResponse(actions.setTransactionsOverview, api.getTransactionsOverview)),
  );
}

function* fetchRecentStatements() {
  yield* bringUpToDate('statements', () =>
    update(() => storeResponse(actions.setRecentStatements, api.getRecentStatements)),
  );
}

/** Nobody has asked for news of the purchase that is shown already. */
function* fetchTransactionDetails(request: PayloadAction<string>) {
  const {selectedTransaction} = yield* select(getUseEverywhere);
  const fetch = function* () {
    const answer = yield* requireResponse(api.getTransactionDetails, request.payload);
    yield* put(actions.setSelectedTransaction(answer));
  };
  yield* selectedTransaction ? update(fetch) : load(request, fetch);
}

interface Statement {
  routeName: 'UseEverywhereStatementDetails' | 'UseEverywhereStatementDetailsV2';
  held: {key: string} | null;
  /** Keeps it, and gives its title. */
  fetch: () => SagaGenerator<string>;
}

/** Opens a statement. Nobody has asked for news of the one that is shown already. */
function* openStatement(request: PayloadAction<string>, {routeName, held, fetch}: Statement) {
  if (held?.key === request.payload && getCurrentScreen()?.name === routeName) {
    // Detached, so that an equal request replaces this one instead of being ignored.
    yield* spawn(() => race([call(update, fetch), take(request.type)]));
    return;
  }
  const open = function* () {
    const title = yield* unlessLeft(fetch);
    if (title !== undefined) {
      navigate({routeName, params: {title}});
    }
  };
  // "Pagos" lists statements too, and shows its spinner while the credit's loading flag is set.
  yield* withLoadingFlag(loadingFlag, () => runUserRequest(request, open));
}

function* fetchStatementDetails(request: PayloadAction<string>) {
  const key = request.payload;
  yield* openStatement(request, {
    routeName: 'UseEverywhereStatementDetails',
    held: (yield* select(getUseEverywhere)).selectedStatement,
    *fetch() {
      const answer = yield* requireResponse(api.getStatementDetails, key);
      yield* put(actions.setSelectedStatement({...answer, key}));
      return answer.formattedCycleDates;
    },
  });
}

function* fetchStatementDetailsV2(request: PayloadAction<string>) {
  const key = request.payload;
  yield* openStatement(request, {
    routeName: 'UseEverywhereStatementDetailsV2',
    held: (yield* select(getUseEverywhere)).selectedStatementV2,
    *fetch() {
      const answer = yield* requireResponse(api.getUseEverywhereTransactionDetailsV2, key);
      yield* put(actions.setSelectedStatementV2({...answer, key}));
      return answer.overview.dateValue;
    },
  });
}

function* fetchLoanDetails(request: PayloadAction<string>) {
  yield* runUserRequest(request, () => getLoanDetailsResponse(request));
}

/** Of several requests for the same kind of thing only the last one counts. */
export function* dataSaga() {
  yield* all([
    takeLeading(cameToFront, refetchDetailsInBackground),
    takeEvery(actions.getUseEverywhereDetails, fetchUseEverywhereDetails),
    takeEvery(actions.getTransactionsOverview, fetchTransactionsOverview),
    takeEvery(actions.getRecentStatements, fetchRecentStatements),
    takeLatest(actions.getTransactionDetails, fetchTransactionDetails),
    takeLatestDistinct(getStatementDetails, fetchStatementDetails),
    takeLatestDistinct(getStatementDetailsV2, fetchStatementDetailsV2),
    takeLatestDistinct(actions.getLoanDetails, fetchLoanDetails),
  ]);
}
