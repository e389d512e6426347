import {createReducer} from '@reduxjs/toolkit';
import {setField} from '#/core/setField';
import * as actions from './actions';

interface DeepLinksState {
  /** Where a link leads that has yet to be opened. It waits until somebody has signed in. */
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
