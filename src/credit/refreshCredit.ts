import {
  type CachedRecord,
  isAsRecentAs,
  recordsChanged,
  recordsOutdated,
} from '#/core/cachedRecords';
import {put, select, take} from '#/core/effects';
import type {RootState} from '#/core/state';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';

const OWED: CachedRecord[] = [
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

/** What the person owes and can still spend has changed, or may have. */
export function* refreshCredit() {
  yield* put(recordsChanged(['bootstrap', ...OWED]));
}

/** What was asked for together with the payload knows of the change that it tells. */
const getUnaware = (state: RootState) =>
  OWED.filter(record => !isAsRecentAs(state, record, 'bootstrap'));

/** The payload's parts stay the same ones for as long as they are equal. */
const getSigns = ({bootstrap: {day, payload}}: RootState) => [
  day,
  payload?.creditBalance,
  payload?.duePayment,
  payload?.dueDateTimer,
];

/**
 * Reloads what the user owes whenever their credit or what is due has changed, and on each new day:
 * nothing else tells of a bank transfer, a refund or a late fee.
 */
export function* followCredit() {
  let known = yield* select(getSigns);
  while (true) {
    yield* take(gotBootstrapResponse);
    const current = yield* select(getSigns);
    if (current.some((sign, index) => sign !== known[index])) {
      yield* put(recordsOutdated(yield* select(getUnaware)));
    }
    known = current;
  }
}
