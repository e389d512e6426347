import {put, select, take} from '#/core/effects';
import type {RootState} from '#/core/state';
import {type KeptRecord, touched} from '#/core/upToDate';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';

const ACCOUNT: KeptRecord[] = ['account', 'accountStatus', 'creditPotential'];
const CARD: KeptRecord[] = ['card', 'purchases', 'statements'];

/** What the person owes and can still spend has changed, but for what the tab of their own card says. */
export function* refreshLoans() {
  yield* put(touched(['payments', 'loan', 'bootstrap', ...ACCOUNT]));
}

/** What the person owes and can still spend has changed, or may have. */
export function* refreshCredit() {
  yield* put(touched(['payments', 'loan', 'bootstrap', ...ACCOUNT, ...CARD]));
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
    // Right after a purchase all of this is being fetched already.
    if (known && current !== known && !isFetchingPayments) {
      const payments: KeptRecord[] = upcomingPayments ? ['payments', 'loan'] : [];
      yield* put(touched([...payments, ...ACCOUNT, ...CARD]));
    }
    known = current;
  }
}
