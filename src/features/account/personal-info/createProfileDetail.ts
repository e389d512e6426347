import {getProfile} from '#/api/profile';
import {requireAnswer, requireMembers} from '#/api/requests';
import type {ProfileInfo} from '#/api/types/profile';
import {put} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {Kind} from '#/credit/under-way/undertake';
import {gotPersonalInfoAction} from './actions';

/** A detail of the profile that can be changed. `read` finds it there. */
export const createProfileDetail = (
  name: string,
  read: (profile: ProfileInfo) => unknown,
): Kind => ({
  name,
  *find({id}) {
    const profile = requireMembers(yield* requireAnswer(getProfile), 'phoneNumber');
    yield* put(gotPersonalInfoAction(profile));
    return read(profile) === id || undefined;
  },
  open: () => navigate({routeName: 'PersonalInfo'}),
  openText: 'account_personal_information',
});
