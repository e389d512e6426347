import {createReducer, isAnyOf} from '@reduxjs/toolkit';
import type {ProfileInfo} from '#/api/types/profile';
import {reuseUnchangedParts} from '#/core/reuseUnchangedParts';
import * as actions from './actions';

interface PersonalInfoState {
  /** The profile, as the back end last sent it. */
  payload: ProfileInfo | null;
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

const initialState: PersonalInfoState = {payload: null};

export const personalInfoReducer = createReducer(initialState, builder => {
  builder.addMatcher(
    isAnyOf(actions.gotPersonalInfoAction, actions.updatePersonalInfoPhoneNumber),
    (state, {payload}) =>
      payload ? {payload: reuseUnchangedParts(state.payload, payload)} : state,
  );
});
