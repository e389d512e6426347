import {createReducer} from '@reduxjs/toolkit';
import type {AccountDetails, CreditPotentialDetails, StatusDetails} from '#/api/types/account';
import {updateField} from '#/core/reuseUnchangedParts';
import {setField} from '#/core/setField';
import * as actions from './actions';

interface AccountState {
  /** Whether the theme is being changed. */
  isLoading: boolean;
  details: AccountDetails | null;
  statusDetails: StatusDetails | null;
  creditPotentialDetails: CreditPotentialDetails | null;
}

declare module '#/core/cachedRecords' {
  interface CachedRecords {
    accountDetails: true;
    statusDetails: true;
    creditPotentialDetails: true;
  }
}

declare module '#/core/state' {
  interface RootState {
    account: AccountState;
  }
}

const initialState: AccountState = {
  isLoading: false,
  details: null,
  statusDetails: null,
  creditPotentialDetails: null,
};

export const accountReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.updateAccountDetails, updateField('details'))
    .addCase(actions.updateStatusDetails, updateField('statusDetails'))
    .addCase(actions.updateCreditPotentialDetails, updateField('creditPotentialDetails'))
    .addCase(actions.updateLoadingRequest, setField('isLoading'));
});
