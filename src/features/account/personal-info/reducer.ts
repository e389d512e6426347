import {createReducer, isAnyOf} from '@reduxjs/toolkit';
import type {ProfileInfo} from '#/api/types/profile';
import {reuseUnchangedParts} from '#/core/reuseUnchangedParts';
import {setField} from '#/core/setField';
import * as actions from './actions';

interface PersonalInfoState {
  /** The profile, as the back end last sent it. */
  payload: ProfileInfo | null;
  /** The error message of the last fetch, if it failed. The profile is then missing or stale. */
  errorMessage: string | null;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
    profile: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    personalInfo: PersonalInfoState;
  }
}

const initialState: PersonalInfoState = {payload: null, errorMessage: null};

export const personalInfoReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.personalInfoError, setField('errorMessage'))
    .addMatcher(
      isAnyOf(actions.gotPersonalInfoAction, actions.updatePersonalInfoPhoneNumber),
      (state, {payload}) =>
        payload
          ? {...state, payload: reuseUnchangedParts(state.payload, payload), errorMessage: null}
          : state,
    );
});
