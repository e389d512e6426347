import {getProfile} from '#/api/profile';
import {requireAnswer, requireMembers} from '#/api/requests';
import type {ProfileInfo} from '#/api/types/profile';
import {put, type SagaGenerator} from '#/core/effects';
import {whileTouching} from '#/core/upToDate';
import {changeAndLook} from '#/credit/changeAndLook';
import {gotPersonalInfoAction} from './actions';

/** Changes the profile. Without an answer, `isChanged` tells by the profile as it is now. */
export const changeProfile = (
  change: () => SagaGenerator<unknown>,
  isChanged: (profile: ProfileInfo) => boolean,
): SagaGenerator<void> =>
  whileTouching(['profile'], () =>
    changeAndLook(change, function* () {
      const profile = requireMembers(yield* requireAnswer(getProfile), 'phoneNumber');
      yield* put(gotPersonalInfoAction(profile));
      return isChanged(profile);
    }),
  );
