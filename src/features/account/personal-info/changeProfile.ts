import {getProfile} from '#/api/profile';
import {requireResponse} from '#/api/requests';
import type {ProfileInfo} from '#/api/types/profile';
import {invalidateAfter} from '#/core/cachedRecords';
import {put, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {changeAndVerify} from '#/session/changeAndVerify';
import {gotPersonalInfoAction} from './actions';

const getCachedProfile = ({personalInfo}: RootState) => personalInfo.payload;

/**
 * Changes the profile. If the response is lost, refetches the profile, and checks with `hasChange` whether
 * the change was made.
 */
export function* changeProfile(
  requestKey: string,
  change: () => SagaGenerator<unknown>,
  hasChange: (profile: ProfileInfo) => boolean,
) {
  const previous = yield* select(getCachedProfile);
  const isChanged = function* () {
    const profile = yield* requireResponse(getProfile);
    yield* put(gotPersonalInfoAction(profile));
    return previous !== null && !hasChange(previous) && hasChange(profile);
  };
  yield* invalidateAfter(['profile'], () => changeAndVerify(requestKey, change, isChanged));
}
