import type {Action} from '@reduxjs/toolkit';
import {cameToFront} from '#/core/cameToFront';
import {all, delay, put, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {isOld, type KeptRecord, leftOpen, touched} from '#/core/upToDate';
import {getCards, getLoanPayments, updateLoanDetails} from '#/credit/actions';
import {getPersonalInfo} from '#/features/account/personal-info/actions';
import {getAddresses} from '#/features/addresses/actions';

import {getAddedBillersToRemind, getBillsToPay} from '#/features/bill-pay/hub/actions';
import {getMerchantDetails} from '#/features/in-store/ott/actions';
import {getReferralsProgramInfo, getReferralsV2ProgramInfo} from '#/features/referrals/actions';
import {getLateFeeProtectionDetails} from '#/features/repayment/late-fee-protection/actions';

import {
  getRecentStatements,
  getTransactionsOverview,
  getUseEverywhereDetails,
} from '#/features/use-everywhere/actions';
import {bootstrap, gotBootstrapResponse} from '#/session/bootstrap/actions';
import {duringSession} from '#/session/duringSession';

/** How each record is fetched anew. */
const fetches: Record<KeptRecord, () => Action> = {
  bootstrap,
  payments: getLoanPayments,
  debitCards: getCards,
  loan: updateLoanDetails,
  card: getUseEverywhereDetails,
  ownCards: getUseEverywhereDetails,
  purchases: getTransactionsOverview,
  statements: getRecentStatements,
  addresses: getAddresses,
  billers: getAddedBillersToRemind,
  bills: getBillsToPay,
  lateFeeProtection: getLateFeeProtectionDetails,
  merchant: getMerchantDetails,
  programme: getReferralsProgramInfo,
  programmeV2: getReferralsV2ProgramInfo,
  profile: getPersonalInfo,
};

const records = Object.keys(fetches) as KeptRecord[];

/** These are needed by several screens. Any other is fetched by its own, when that first opens. */
const ESSENTIAL: KeptRecord[] = ['bootstrap', 'payments'];

const needsFetch = (state: RootState, record: KeptRecord): boolean =>
  isOld(state, record) ||
  (ESSENTIAL.includes(record) && Boolean(state.upToDate[record]?.isTouched));

function* fetchOld(wanted: KeptRecord[]) {
  const state = yield* select((state: RootState) => state);
  const old = wanted.filter(record => needsFetch(state, record));
  // Some records come with the same answer.
  const wantedFetches = new Set(old.map(record => fetches[record]));
  yield* all([...wantedFetches].map(fetch => put(fetch())));
}

/** When a request that the phone has given up on is usually carried out, and when at the latest. */
const ARRIVALS_MS = [15_000, 2 * 60_000];

function* fetchAfterArrival(wanted: KeptRecord[]) {
  yield* all(
    ARRIVALS_MS.map(function* (arrival) {
      yield* delay(arrival);
      yield* put(touched(wanted));
    }),
  );
}

/**
 * Fetches what is old: at once, and again whenever the person comes back to the app or the back end
 * answers, until it succeeds.
 */
export function* keepUpToDateSaga() {
  yield* takeEvery(touched, ({payload}) => fetchOld(payload));
  yield* takeEvery(leftOpen, ({payload}) => duringSession(() => fetchAfterArrival(payload)));
  yield* takeEvery([cameToFront, gotBootstrapResponse], () => fetchOld(records));
}
