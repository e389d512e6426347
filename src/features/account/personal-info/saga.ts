import {getProfile} from '#/api/profile';
import {fetchRecord, requireResponse} from '#/api/requests';
import type {FetchRequest} from '#/core/cachedRecords';
import {put, race, take} from '#/core/effects';
import * as actions from './actions';

function* readProfile() {
  const {profile} = yield* race({
    profile: requireResponse(getProfile),
    // If the profile changes while this request is in flight, its response is outdated.
    isOutdated: take([actions.gotPersonalInfoAction, actions.updatePersonalInfoPhoneNumber]),
  });
  if (profile) {
    yield* put(actions.gotPersonalInfoAction(profile));
  }
}

export const fetchPersonalInfo = (request: FetchRequest) =>
  fetchRecord('profile', readProfile, request);
