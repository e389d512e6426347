import {createReducer} from '@reduxjs/toolkit';
import type {PreAuthCard} from '#/api/types/inStore';
import {updateField} from '#/core/reuseUnchangedParts';
import {setField} from '#/core/setField';
import * as actions from './actions';

/** The card for contactless payments in shops. */
interface PreAuthCardState {
  /** Whether the user is adding the card to the phone's wallet. */
  isLoading: boolean;
  details: PreAuthCard | null;
  /**
   * Whether this phone's wallet contains the card. `details.isTokenized` is also true if another wallet does.
   */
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
    .addCase(actions.setIsLoading, setField('isLoading'))
    .addCase(actions.setPreAuthCardDetails, updateField('details'))
    .addCase(actions.setPreAuthIsTokenized, setField('isPreAuthCardTokenized'));
});
