import * as api from '#/api/referrals';
import {storeResponse} from '#/api/requests';
import {bringUpToDate, type CachedRecord} from '#/core/cachedRecords';
import {select, take} from '#/core/effects';
import type {RootState} from '#/core/state';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {setReferralsProgramInfo, setReferralsV2ProgramInfo} from './actions';
import {getHasReferralsV2} from './selectors';

/**
 * The cached records of both versions of the referral programme. An invitation or a withdrawal changes both.
 */
export const PROGRAMME_RECORDS: CachedRecord[] = ['programme', 'programmeV2'];

export const fetchFirstVersion = () =>
  storeResponse(setReferralsProgramInfo, api.getReferralsProgramInfo);

export const fetchSecondVersion = () =>
  storeResponse(setReferralsV2ProgramInfo, api.getReferralsV2ProgramInfo);

const getIsVersionKnown = ({bootstrap}: RootState) => bootstrap.payload !== null;

/**
 * Fetches the user's version of the referral programme. After a cold start, the version is unknown until the
 * bootstrap payload has loaded.
 */
export function* fetchProgramme() {
  if (!(yield* select(getIsVersionKnown))) {
    yield* take(gotBootstrapResponse);
  }
  yield* (yield* select(getHasReferralsV2))
    ? bringUpToDate('programmeV2', fetchSecondVersion)
    : bringUpToDate('programme', fetchFirstVersion);
}
