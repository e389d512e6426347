import {call, put, select, take} from '#/core/effects';
import type {RootState} from '#/core/state';
import {bootstrap, gotBootstrapResponse} from '#/session/bootstrap/actions';
import {getLoanPayments, refreshCardTab} from './actions';

/** Fetches what the person owes and can still spend, except for the tab with their own card. */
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
      yield* put(getLoanPayments());
      yield* put(refreshCardTab());
    }
    known = current;
  }
}
