import {createReducer, original} from '@reduxjs/toolkit';
import type {InboxNotification} from '#/api/types/home';
import {reuseUnchangedParts} from '#/core/reuseUnchangedParts';
import {setField, setFieldTo} from '#/core/setField';
import * as actions from './actions';

interface InboxState {
  notifications: InboxNotification[];
  isAwaitingNetworkRequest: boolean;
  errorMessage: string | null;
}

declare module '#/core/state' {
  interface RootState {
    inbox: InboxState;
  }
}

const initialState: InboxState = {
  notifications: [],
  isAwaitingNetworkRequest: false,
  errorMessage: null,
};

export const inboxReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setInboxResponse, (state, {payload}) => {
      const readable = payload.notifications.filter(({description, title}) => description || title);
      state.notifications = reuseUnchangedParts(original(state)?.notifications, readable);
      state.errorMessage = null;
    })
    .addCase(actions.inboxError, setField('errorMessage'))
    .addCase(actions.hideNotification, (state, {payload}) => {
      state.notifications = state.notifications.filter(({uuid}) => uuid !== payload);
    })
    .addCase(actions.startBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', true))
    .addCase(actions.finishBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', false));
});
