import {put, select, take} from '#/core/effects';
import type {RootState} from '#/core/state';
import {type KeptRecord, touched} from '#/core/upToDate';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';

const OWED: KeptRecord[] = ['payments', 'loan', 'merchant', 'card', 'purchases', 'statements'];

/** What the person owes and can still spend has changed, or may have. */
export function* refreshCredit() {
  yield* put(touched(['bootstrap', 'bills', ...OWED]));
}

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
    const {isFetchingPayments, upcomingPayments} = yield* select(
      ({repayment}: RootState) => repayment,
    );
    if (current !== known && upcomingPayments && !isFetchingPayments) {
      yield* put(touched(OWED));
    }
    known = current;
  }
}
