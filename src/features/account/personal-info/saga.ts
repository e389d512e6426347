import {getProfile} from '#/api/profile';
import {getErrorMessage, requireResponse} from '#/api/requests';
import {bringUpToDate} from '#/core/cachedRecords';
import {put, race, take} from '#/core/effects';
import * as actions from './actions';

/**
 * Fetches the profile, and returns false if the request failed. The screens of the profile show the error.
 */
function* readProfile() {
  try {
    const {profile} = yield* race({
      profile: requireResponse(getProfile),
      // If the profile changes while this request is in flight, its response is outdated.
      isOutdated: take([actions.gotPersonalInfoAction, actions.updatePersonalInfoPhoneNumber]),
    });
    if (profile) {
      yield* put(actions.gotPersonalInfoAction(profile));
    }
    return true;
  } catch (error) {
    yield* put(actions.personalInfoError(getErrorMessage(error)));
    return false;
  }
}

export function* fetchPersonalInfo() {
  yield* bringUpToDate('profile', readProfile);
}
