import {put, select, take} from '#/core/effects';
import type {RootState} from '#/core/state';
import {isAskedWith, type KeptRecord, touched} from '#/core/upToDate';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';

const OWED: KeptRecord[] = [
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
];

/** What the person owes and can still spend has changed, or may have. */
export function* refreshCredit() {
  yield* put(touched(['bootstrap', 'bills', ...OWED]));
}

/** What was asked for together with the payload knows of the change that it tells. */
const getUnaware = (state: RootState) =>
  OWED.filter(record => !isAskedWith(state, record, 'bootstrap'));

const getCreditBalance = ({bootstrap: {payload}}: RootState) => payload?.creditBalance;

/**
 * Reloads what the user owes whenever their credit has changed. That is the only sign of a bank
 * transfer or a refund.
 */
export function* followCredit() {
  let known = yield* select(getCreditBalance);
  while (true) {
    yield* take(gotBootstrapResponse);
    const current = yield* select(getCreditBalance);
    if (current !== known) {
      yield* put(touched(yield* select(getUnaware)));
    }
    known = current;
  }
}
