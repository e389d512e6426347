import {type CachedRecord, isAsRecentAs, recordsChanged} from '#/core/cachedRecords';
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
  'accountDetails',
  'statusDetails',
  'creditPotentialDetails',
];

/** Refetches the user's debt and available credit. Call it after anything that may have changed them. */
export function* refreshCredit() {
  yield* put(recordsChanged(['bootstrap', ...CREDIT_RECORDS]));
}

/**
 * Returns the credit records that were requested before the bootstrap payload. Newer records already include
 * the change of the debt.
 */
const getRecordsOlderThanBootstrap = (state: RootState) =>
  CREDIT_RECORDS.filter(record => !isAsRecentAs(state, record, 'bootstrap'));

/**
 * Returns the values of the bootstrap payload that change when the user's debt changes. Compare them by
 * reference: if a value is the same in the next payload, it keeps its reference.
 */
const getCreditFields = ({bootstrap: {day, payload}}: RootState) => [
  day,
  payload?.creditBalance,
  payload?.duePayment,
  payload?.dueDateTimer,
];

/**
 * Refetches the user's debt on each new day, and whenever the bootstrap payload shows another credit or due
 * payment. Without this, the app wouldn't notice bank transfers, refunds and late fees.
 */
export function* watchCredit() {
  let previous = yield* select(getCreditFields);
  while (true) {
    yield* take(gotBootstrapResponse);
    const current = yield* select(getCreditFields);
    if (current.some((field, index) => field !== previous[index])) {
      yield* put(recordsChanged(yield* select(getRecordsOlderThanBootstrap)));
    }
    previous = current;
  }
}
