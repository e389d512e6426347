import {createReducer} from '@reduxjs/toolkit';
import type {AccountDetails, CreditPotentialDetails, StatusDetails} from '#/api/types/account';
import {updateField} from '#/core/reuseUnchangedParts';
import {setField} from '#/core/setField';
import * as actions from './actions';

interface AccountState {
  /** Whether the theme is being changed. */
  isLoading: boolean;
  /** The uuid of the theme that the user has selected last. */
  selectedTheme: string;
  details: AccountDetails | null;
  statusDetails: StatusDetails | null;
  creditPotentialDetails: CreditPotentialDetails | null;
  /**
   * The error messages of the records that could not be fetched. A new request for a record clears its
   * message.
   */
  errorMessages: Partial<Record<actions.AccountRecord, string>>;
}

declare module '#/core/state' {
  interface RootState {
    account: AccountState;
  }
}

const initialState: AccountState = {
  isLoading: false,
  selectedTheme: '',
  details: null,
  statusDetails: null,
  creditPotentialDetails: null,
  errorMessages: {},
};

const withErrorMessage = (
  state: AccountState,
  record: actions.AccountRecord,
  message?: string,
): AccountState => ({...state, errorMessages: {...state.errorMessages, [record]: message}});

export const accountReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.updateAccountDetails, updateField('details'))
    .addCase(actions.updateStatusDetails, updateField('statusDetails'))
    .addCase(actions.updateCreditPotentialDetails, updateField('creditPotentialDetails'))
    .addCase(actions.updateAppTheme, setField('selectedTheme'))
    .addCase(actions.updateLoadingRequest, setField('isLoading'))
    .addCase(actions.setErrorMessage, (state, {payload: {record, message}}) =>
      withErrorMessage(state, record, message),
    )
    .addCase(actions.getAccountDetails, state => withErrorMessage(state, 'details'))
    .addCase(actions.getUserStatusDetails, state => withErrorMessage(state, 'statusDetails'))
    .addCase(actions.getCreditPotentialDetails, state =>
      withErrorMessage(state, 'creditPotentialDetails'),
    );
});
