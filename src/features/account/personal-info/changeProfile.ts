import {isRefusal} from '#/api/errors';
import {requireMembers} from '#/api/requests';
import type {ProfileInfo} from '#/api/types/profile';
import {call, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {fetchPersonalInfo} from './saga';

const getHeldProfile = ({personalInfo}: RootState) => personalInfo;

/**
 * Makes a change and returns the resulting profile. Without a clear answer the change may have been
 * made all the same, so the profile is fetched to find out. If that fails too, even a refusal of
 * the next try is unclear, since the code may have been used.
 */
export function* changeProfile(
  change: () => SagaGenerator<ProfileInfo>,
  isMade: (profile: ProfileInfo) => boolean,
): SagaGenerator<ProfileInfo> {
  try {
    return requireMembers((yield* call(change)) as ProfileInfo, 'phoneNumber');
  } catch (error) {
    const {errorMessage} = yield* select(getHeldProfile);
    if (isRefusal(error) && !errorMessage) {
      throw error;
    }
    yield* call(fetchPersonalInfo);
    const {payload: profile} = yield* select(getHeldProfile);
    if (profile && isMade(profile)) {
      return profile;
    }
    throw error;
  }
}
