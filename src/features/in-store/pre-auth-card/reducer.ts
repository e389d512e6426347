import {createReducer} from '@reduxjs/toolkit';
import type {PreAuthCard} from '#/api/types/inStore';
import {updateField} from '#/core/keepEqualParts';
import {setField} from '#/core/setField';
import * as actions from './actions';

/** The card that pays in shops by tapping the phone. */
interface PreAuthCardState {
  /** The person is adding it to their wallet. */
  isLoading: boolean;
  details: PreAuthCard | null;
  /** Whether it is in this phone's wallet. `details` say whether it is in any wallet. */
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
