import type {Action} from '@reduxjs/toolkit';
import {
  type CachedRecord,
  fetchEnded,
  getFailure,
  isFetching,
  recordsChanged,
} from '#/core/cachedRecords';
import {all, delay, put, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {getCards, getPaymentPart, updateLoanDetails} from '#/credit/actions';
import {
  getAccountDetails,
  getCreditPotentialDetails,
  getUserStatusDetails,
} from '#/features/account/actions';
import {getPersonalInfo} from '#/features/account/personal-info/actions';
import {getAddresses} from '#/features/addresses/actions';
import {
  getAddedBillersToRemind,
  getBillPayHubAvailableBillers,
  getBillsToPay,
} from '#/features/bill-pay/hub/actions';
import {getMerchantDetails} from '#/features/in-store/ott/actions';
import {
  getReferralLinkInfo,
  getReferralsProgramInfo,
  getReferralsV2ProgramInfo,
  getWaitListReferralProgramInfo,
} from '#/features/referrals/actions';
import {getLateFeeProtectionDetails} from '#/features/repayment/late-fee-protection/actions';
import {
  getRecentStatements,
  getTransactionsOverview,
  getUseEverywhereDetails,
} from '#/features/use-everywhere/actions';
import {bootstrap, gotBootstrapResponse} from '#/session/bootstrap/actions';

/**
 * How to refetch each record. `bootstrap` must come first: otherwise, `watchCredit` would refetch the credit
 * records a second time.
 */
const refetchActions: Record<CachedRecord, () => Action> = {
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
  availableBillers: getBillPayHubAvailableBillers,
  billers: getAddedBillersToRemind,
  bills: getBillsToPay,
  lateFeeProtection: getLateFeeProtectionDetails,
  merchant: getMerchantDetails,
  programme: getReferralsProgramInfo,
  programmeV2: getReferralsV2ProgramInfo,
  referralLink: getReferralLinkInfo,
  waitlistProgramme: getWaitListReferralProgramInfo,
  profile: getPersonalInfo,
  accountDetails: getAccountDetails,
  statusDetails: getUserStatusDetails,
  creditPotentialDetails: getCreditPotentialDetails,
};

const recordNames = Object.keys(refetchActions) as CachedRecord[];

/**
 * Whether a stale record has to be refetched now. Records that were never fetched can wait until their screen
 * opens. The bootstrap payload can't wait, because no screen fetches it.
 */
const needsRefetch = (state: RootState, record: CachedRecord): boolean => {
  const {fetch, isStale} = state.cachedRecords[record] ?? {};
  return Boolean((fetch || record === 'bootstrap') && isStale) && !isFetching(state, record);
};

function* refetchStale(changed: CachedRecord[]) {
  const state = yield* select((state: RootState) => state);
  const stale = recordNames.filter(
    record => changed.includes(record) && needsRefetch(state, record),
  );
  yield* all(stale.map(record => put({...refetchActions[record](), meta: {isBackground: true}})));
}

/**
 * Refetches stale records immediately. After a failure, retries whenever the bootstrap payload arrives, unless the
 * back end has rejected the request.
 */
export function* refetchStaleRecordsSaga() {
  yield* takeEvery(recordsChanged, ({payload}) => refetchStale(payload));
  // Refetches a record that was invalidated during its own fetch. Failed fetches are retried below.
  yield* takeEvery(fetchEnded, function* ({payload: {isFetched, record}}) {
    if (isFetched) {
      // Let callers that wait in `bringUpToDate` refetch first, so that only one request is sent.
      yield* delay(0);
      yield* refetchStale([record]);
    }
  });
  yield* takeEvery(gotBootstrapResponse, function* () {
    const state = yield* select((state: RootState) => state);
    yield* refetchStale(recordNames.filter(name => getFailure(state, name)?.canRetry !== false));
  });
}
