import type {Action} from '@reduxjs/toolkit';
import {cameToFront} from '#/core/cameToFront';
import {all, put, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {isOld, type KeptRecord, touched} from '#/core/upToDate';
import {getCards, getLoanPayments} from '#/credit/actions';
import {getAddresses} from '#/features/addresses/actions';
import {getReferralsProgramInfo, getReferralsV2ProgramInfo} from '#/features/referrals/actions';
import {
  getRecentStatements,
  getTransactionsOverview,
  getUseEverywhereDetails,
} from '#/features/use-everywhere/actions';
import {bootstrap, gotBootstrapResponse} from '#/session/bootstrap/actions';

/** How each record is fetched anew. */
const fetches: Record<KeptRecord, () => Action> = {
  bootstrap,
  payments: getLoanPayments,
  debitCards: getCards,
  card: getUseEverywhereDetails,
  purchases: getTransactionsOverview,
  statements: getRecentStatements,
  addresses: getAddresses,
  programme: getReferralsProgramInfo,
  programmeV2: getReferralsV2ProgramInfo,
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
  yield* all(old.map(record => put(fetches[record]())));
}

/**
 * Fetches what is old: at once, and again whenever the person comes back to the app or the back end
 * answers, until it succeeds.
 */
export function* keepUpToDateSaga() {
  yield* takeEvery(touched, ({payload}) => fetchOld(payload));
  yield* takeEvery([cameToFront, gotBootstrapResponse], () => fetchOld(records));
}
