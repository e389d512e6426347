import {call, put, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {
  getRecentStatements,
  getTransactionsOverview,
  getUseEverywhereDetails,
} from '#/features/use-everywhere/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {getLoanPayments} from './actions';

/** Fetches what the person owes and can still spend, but for what the tab of their own card says. */
export function* refreshLoans() {
  yield* put(getLoanPayments());
  yield* put(bootstrap());
}

const hasCardDetails = ({useEverywhere}: RootState) => useEverywhere.details !== null;

/** Fetches what the person owes and can still spend. */
export function* refreshCredit() {
  yield* call(refreshLoans);
  if (yield* select(hasCardDetails)) {
    yield* put(getUseEverywhereDetails());
    yield* put(getTransactionsOverview());
    yield* put(getRecentStatements());
  }
}
