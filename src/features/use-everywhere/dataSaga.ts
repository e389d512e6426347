import type {PayloadAction} from '@reduxjs/toolkit';
import {requireAnswer, requireMembers} from '#/api/requests';
import * as api from '#/api/useEverywhere';
import {all, call, put, takeEvery, takeLatest} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {bringUpToDate} from '#/core/upToDate';
import {getStatementDetails, getStatementDetailsV2} from '#/credit/actions';
import {getLoanDetailsResponse} from '#/credit/saga';
import * as actions from './actions';
import {carryOut, load, unlessLeft} from './requests';

/** When this fails, the cards are still as they were, unless something was asked for them. */
export function* updateCards() {
  yield* bringUpToDate('ownCards', function* () {
    const answer = yield* requireAnswer(api.getUseEverywhereDetails);
    yield* put(actions.setUseEverywhereDetails(requireMembers(answer, 'balance')));
  });
}

// A notice on the screens tells when these could not be fetched anew.

function* fetchUseEverywhereDetails() {
  yield* bringUpToDate('card', () => load(null, updateCards));
}

function* fetchTransactionsOverview() {
  yield* bringUpToDate('purchases', () =>
    load(null, function* () {
      const answer = yield* requireAnswer(api.getTransactionsOverview);
      yield* put(actions.setTransactionsOverview(answer));
    }),
  );
}

function* fetchRecentStatements() {
  yield* bringUpToDate('statements', () =>
    load(null, function* () {
      const answer = yield* requireAnswer(api.getRecentStatements);
      yield* put(actions.setRecentStatements(requireMembers(answer, 'currentStatement')));
    }),
  );
}

function* fetchTransactionDetails({payload: transactionUuid}: PayloadAction<string>) {
  yield* load('selectedTransaction', function* () {
    const answer = yield* requireAnswer(api.getTransactionDetails, transactionUuid);
    yield* put(actions.setSelectedTransaction(requireMembers(answer, 'amount', 'status')));
  });
}

function* fetchStatementDetails({payload: key}: PayloadAction<string>) {
  yield* call(carryOut, function* () {
    const answer = yield* unlessLeft(() => requireAnswer(api.getStatementDetails, key));
    if (answer) {
      const {formattedCycleDates: title} = requireMembers(answer, 'transactions', 'balance');
      yield* put(actions.setSelectedStatement({...answer, key}));
      navigate({routeName: 'UseEverywhereStatementDetails', params: {title}});
    }
  });
}

function* fetchStatementDetailsV2({payload: key}: PayloadAction<string>) {
  yield* call(carryOut, function* () {
    const answer = yield* unlessLeft(() =>
      requireAnswer(api.getUseEverywhereTransactionDetailsV2, key),
    );
    if (answer) {
      const {overview} = requireMembers(answer, 'overview', 'dueDate');
      yield* put(actions.setSelectedStatementV2({...answer, key}));
      navigate({
        routeName: 'UseEverywhereStatementDetailsV2',
        params: {title: overview.dateValue},
      });
    }
  });
}

function* fetchLoanDetails(action: PayloadAction<string>) {
  yield* call(carryOut, () => getLoanDetailsResponse(action));
}

/** Of several requests for the same kind of thing only the last one counts. */
export function* dataSaga() {
  yield* all([
    takeEvery(actions.getUseEverywhereDetails, fetchUseEverywhereDetails),
    takeEvery(actions.getTransactionsOverview, fetchTransactionsOverview),
    takeEvery(actions.getRecentStatements, fetchRecentStatements),
    takeLatest(actions.getTransactionDetails, fetchTransactionDetails),
    takeLatest(getStatementDetails, fetchStatementDetails),
    takeLatest(getStatementDetailsV2, fetchStatementDetailsV2),
    takeLatest(actions.getLoanDetails, fetchLoanDetails),
  ]);
}
