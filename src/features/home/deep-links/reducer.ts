import {createReducer} from '@reduxjs/toolkit';
import * as actions from './actions';

export interface DeepLinksState {
  /** The destination of a link that has yet to be opened. It waits until the user has signed in. */
  parameters: actions.DeepLinkParameters | null;
  isAwaitingNetworkRequest: boolean;
}

declare module '#/core/state' {
  interface RootState {
    deeplinks: DeepLinksState;
  }
}

const initialState: DeepLinksState = {parameters: null, isAwaitingNetworkRequest: false};

export const deeplinksReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.setDeepLinkParameters, (state, {payload}) => ({
      ...state,
      parameters: payload,
    }))
    .addCase(actions.setIsAwaitingNetworkRequest, (state, {payload}) => ({
      ...state,
      isAwaitingNetworkRequest: payload,
    }));
});
