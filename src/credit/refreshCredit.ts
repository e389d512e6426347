import {
  type CachedRecord,
  isAsRecentAs,
  recordsChanged,
  recordsOutdated,
} from '#/core/cachedRecords';
import {put, select, take} from '#/core/effects';
import type {RootState} from '#/core/state';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';

const CREDIT_RECORDS: CachedRecord[] = [
  'debt',
  'activeLoans',
  'upcomingPayments',
  'pastPayments',
  'cardStatement',
  'loan',
  'merchant',
  'card',
  'purchases',
  'statements',
  'bills',
];

/** Refetches the user's debt and available credit. Call it after anything that may have changed them. */
export function* refreshCredit() {
  yield* put(recordsChanged(['bootstrap', ...CREDIT_RECORDS]));
}

/**
 * The records that were requested before the bootstrap payload. Newer ones already include the change that
 * the payload reveals.
 */
const getOlderThanBootstrap = (state: RootState) =>
  CREDIT_RECORDS.filter(record => !isAsRecentAs(state, record, 'bootstrap'));

/**
 * Returns the values whose change shows that the user's debt has changed. They can be compared by reference,
 * because equal parts of a new payload keep their reference.
 */
const getCreditFields = ({bootstrap: {day, payload}}: RootState) => [
  day,
  payload?.creditBalance,
  payload?.duePayment,
  payload?.dueDateTimer,
];

/**
 * Refetches the user's debt whenever the bootstrap payload shows another credit or due payment, and on each
 * new day. Changes such as a bank transfer, a refund or a late fee can't be noticed in any other way.
 */
export function* watchCredit() {
  let previous = yield* select(getCreditFields);
  while (true) {
    yield* take(gotBootstrapResponse);
    const current = yield* select(getCreditFields);
    if (current.some((field, index) => field !== previous[index])) {
      yield* put(recordsOutdated(yield* select(getOlderThanBootstrap)));
    }
    previous = current;
  }
}
