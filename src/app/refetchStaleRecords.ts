import type {Action} from '@reduxjs/toolkit';
import {
  type CachedRecord,
  fetchEnded,
  isFetching,
  recordsChanged,
  recordsOutdated,
  refetchLater,
} from '#/core/cachedRecords';
import {cameToFront} from '#/core/cameToFront';
import {all, delay, put, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {getCards, getPaymentPart, updateLoanDetails} from '#/credit/actions';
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

/** How each record is fetched anew. They are asked for in this order: the credit before its parts. */
const fetches: Record<CachedRecord, () => Action> = {
  bootstrap,
  debt: () => getPaymentPart('debt'),
  activeLoans: () => getPaymentPart('activeLoans'),
  upcomingPayments: () => getPaymentPart('upcomingPayments'),
  pastPayments: () => getPaymentPart('pastPayments'),
  cardStatement: () => getPaymentPart('cardStatement'),
  paidLoans: () => getPaymentPart('paidLoans'),
  debitCards: getCards,
  loan: updateLoanDetails,
  card: getUseEverywhereDetails,
  purchases: getTransactionsOverview,
  statements: getRecentStatements,
  addresses: getAddresses,
  billers: getAddedBillersToRemind,
  bills: getBillsToPay,
  lateFeeProtection: getLateFeeProtectionDetails,
  merchant: getMerchantDetails,
  programme: () => getReferralsProgramInfo('quietly'),
  programmeV2: () => getReferralsV2ProgramInfo('quietly'),
  profile: getPersonalInfo,
};

const records = Object.keys(fetches) as CachedRecord[];

/** What nobody has asked for yet is fetched by its own screen. The payload belongs to none. */
const needsFetch = (state: RootState, record: CachedRecord): boolean => {
  const {fetch, isStale} = state.cachedRecords[record] ?? {};
  return Boolean((fetch || record === 'bootstrap') && isStale) && !isFetching(state, record);
};

function* fetchOld(wanted: CachedRecord[]) {
  const state = yield* select((state: RootState) => state);
  const old = records.filter(record => wanted.includes(record) && needsFetch(state, record));
  // Some records come with the same answer.
  const wantedFetches = new Set(old.map(record => fetches[record]));
  yield* all([...wantedFetches].map(fetch => put(fetch())));
}

/** When a request that the phone has given up on is usually carried out, and when at the latest. */
const ARRIVALS_MS = [15_000, 2 * 60_000];

function* fetchAfterArrival(wanted: CachedRecord[]) {
  yield* all(
    ARRIVALS_MS.map(function* (arrival) {
      yield* delay(arrival);
      yield* put(recordsChanged(wanted));
    }),
  );
}

/**
 * Fetches what is old: at once, and again whenever the person comes back to the app or the back end
 * answers, until it succeeds.
 */
export function* refetchStaleRecordsSaga() {
  yield* takeEvery([recordsChanged, recordsOutdated], ({payload}) => fetchOld(payload));
  // What was touched while it was on its way. What failed waits until the back end answers again.
  yield* takeEvery(fetchEnded, function* ({payload: {isFetched, record}}) {
    if (isFetched) {
      // Whoever waits for it asks first, and once is enough.
      yield* delay(0);
      yield* fetchOld([record]);
    }
  });
  yield* takeEvery(refetchLater, ({payload}) => fetchAfterArrival(payload));
  yield* takeEvery([cameToFront, gotBootstrapResponse], () => fetchOld(records));
}
