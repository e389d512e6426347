import {createReducer} from '@reduxjs/toolkit';
import {setField} from '#/core/setField';
import * as actions from './actions';

interface DeepLinksState {
  /** The destination of the pending link. It is opened once a user has signed in. */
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
    .addCase(actions.setDeepLinkParameters, setField('parameters'))
    .addCase(actions.setIsAwaitingNetworkRequest, setField('isAwaitingNetworkRequest'));
});
