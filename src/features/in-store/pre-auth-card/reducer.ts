import {createReducer, original} from '@reduxjs/toolkit';
import type {PreAuthCard} from '#/api/types/inStore';
import {keepEqualParts} from '#/core/keepEqualParts';
import * as actions from './actions';

/** The card that pays in shops by tapping the phone. */
interface PreAuthCardState {
  isLoading: boolean;
  details: PreAuthCard | null;
  /** Whether this phone's wallet holds the card. `details` tell whether any wallet does. */
  isPreAuthCardTokenized: boolean;
}

declare module '#/core/state' {
  interface RootState {
    preAuthCard: PreAuthCardState;
  }
}

const initialState: PreAuthCardState = {
  isLoading: false,
  details: null,
  isPreAuthCardTokenized: false,
};

export const preAuthCardReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setIsLoading, (state, {payload}) => {
      state.isLoading = payload;
    })
    .addCase(actions.setPreAuthCardDetails, (state, {payload}) => {
      state.details = keepEqualParts(original(state)?.details, payload);
    })
    .addCase(actions.setPreAuthIsTokenized, (state, {payload}) => {
      state.isPreAuthCardTokenized = payload;
    });
});
