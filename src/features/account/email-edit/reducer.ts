import {createReducer} from '@reduxjs/toolkit';
import {setField} from '#/core/setField';
import {gotPersonalInfoAction} from '../personal-info/actions';
import * as actions from './actions';

interface EmailEditState {
  /** The account's e-mail address, as the back end last sent it. */
  email: string;
  /** The e-mail address in the form. */
  editedEmail: string;
  emailVerified: boolean;
  isAwaitingNetworkRequest: boolean;
  errorMessage: string | null;
}

declare module '#/core/state' {
  interface RootState {
    emailEdit: EmailEditState;
  }
}

const initialState: EmailEditState = {
  email: '',
  editedEmail: '',
  emailVerified: false,
  isAwaitingNetworkRequest: false,
  errorMessage: null,
};

export const emailEditReducer = createReducer(initialState, builder => {
  builder
    .addCase(gotPersonalInfoAction, (state, {payload}) => {
      if (payload) {
        // Don't overwrite an address that the user is typing.
        const isTyping = state.editedEmail !== state.email;
        state.email = payload.email;
        state.emailVerified = payload.emailVerified;
        state.editedEmail = isTyping ? state.editedEmail : payload.email;
      }
    })
    .addCase(actions.updateEditedEmailAction, (state, {payload}) => {
      state.editedEmail = payload;
      state.errorMessage = null;
    })
    .addCase(actions.emailError, setField('errorMessage'))
    .addCase(actions.startBlockingNetworkRequestAction, state => {
      state.isAwaitingNetworkRequest = true;
    })
    .addCase(actions.finishBlockingNetworkRequestAction, state => {
      state.isAwaitingNetworkRequest = false;
    });
});
