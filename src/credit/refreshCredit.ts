import {put, select, take} from '#/core/effects';
import type {RootState} from '#/core/state';
import {touched} from '#/core/upToDate';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';

/** What the person owes and can still spend has changed, but for what the tab of their own card says. */
export function* refreshLoans() {
  yield* put(touched(['payments', 'bootstrap']));
}

/** What the person owes and can still spend has changed, or may have. */
export function* refreshCredit() {
  yield* put(touched(['payments', 'bootstrap', 'card', 'purchases', 'statements']));
}

const getCreditBalance = ({bootstrap: {payload}}: RootState) => payload?.creditBalance;

/**
 * Fetches what the person owes whenever the credit has changed. Of a transfer from their bank, or of a
 * refund, the app hears by the credit alone.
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
      yield* put(touched(['payments', 'card', 'purchases', 'statements']));
    }
    known = current;
  }
}
