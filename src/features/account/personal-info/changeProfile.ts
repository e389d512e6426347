import {isRefusal} from '#/api/errors';
import {requireMembers} from '#/api/requests';
import type {ProfileInfo} from '#/api/types/profile';
import {call, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {fetchPersonalInfo} from './saga';

const getHeldProfile = ({personalInfo}: RootState) => personalInfo;

/**
 * Makes a change and gives the profile after it. Without a clear answer the change may be made all the
 * same, and then the profile tells. When that could not be read, not even a refusal is clear at the next
 * try: the code may have been used.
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
