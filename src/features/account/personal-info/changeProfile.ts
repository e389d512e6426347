import {getProfile} from '#/api/profile';
import {requireResponse} from '#/api/requests';
import type {ProfileInfo} from '#/api/types/profile';
import {put, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';
import {saveChange} from '#/session/saveChange';
import {gotPersonalInfoAction} from './actions';

const getCachedProfile = ({personalInfo}: RootState) => personalInfo.payload;

/**
 * Changes the profile. If the response is lost, refetches the profile, and checks with `hasChange` whether
 * the change was made.
 */
export function* changeProfile(
  subject: 'email' | 'phone',
  value: string,
  send: () => SagaGenerator<unknown>,
  hasChange: (profile: ProfileInfo) => boolean,
) {
  const previous = yield* select(getCachedProfile);
  yield* saveChange({
    subject,
    value,
    send,
    *isSaved() {
      const profile = yield* requireResponse(getProfile);
      yield* put(gotPersonalInfoAction(profile));
      return previous !== null && !hasChange(previous) && hasChange(profile);
    },
    invalidates: ['profile'],
  });
}
