import {getProfile} from '#/api/profile';
import {requireResponse} from '#/api/requests';
import type {ProfileInfo} from '#/api/types/profile';
import {invalidateAfter} from '#/core/cachedRecords';
import {put, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {changeAndVerify} from '#/session/changeAndVerify';
import {gotPersonalInfoAction} from './actions';

const getHeldProfile = ({personalInfo}: RootState) => personalInfo.payload;

/** Changes the profile. Without an answer, `isWanted` tells by the profile as it is now. */
export function* changeProfile(
  requestKey: string,
  change: () => SagaGenerator<unknown>,
  isWanted: (profile: ProfileInfo) => boolean,
) {
  const former = yield* select(getHeldProfile);
  const isChanged = function* () {
    const profile = yield* requireResponse(getProfile);
    yield* put(gotPersonalInfoAction(profile));
    return former !== null && !isWanted(former) && isWanted(profile);
  };
  yield* invalidateAfter(['profile'], () => changeAndVerify(requestKey, change, isChanged));
}
