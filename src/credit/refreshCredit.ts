import {call, put, select, take} from '#/core/effects';
import type {RootState} from '#/core/state';
import {bootstrap, gotBootstrapResponse} from '#/session/bootstrap/actions';
import {getLoanPayments, refreshCardTab} from './actions';

/** Fetches what the person owes and can still spend, but for what the tab of their own card says. */
export function* refreshLoans() {
  yield* put(getLoanPayments());
  yield* put(bootstrap());
}

/** Fetches what the person owes and can still spend. */
export function* refreshCredit() {
  yield* call(refreshLoans);
  yield* put(refreshCardTab());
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
      yield* put(getLoanPayments());
      yield* put(refreshCardTab());
    }
    known = current;
  }
}
