import {createReducer} from '@reduxjs/toolkit';
import type {RewardSucceededInfo} from '#/api/types/referrals';
import * as actions from './actions';

interface RewardState {
  error: string;
  /** The receipt of the last withdrawal. */
  rewardSucceededInfo: Partial<RewardSucceededInfo> | null;
  isAwaitingNetworkRequest: boolean;
}

declare module '#/core/state' {
  interface RootState {
    reward: RewardState;
  }
}

const initialState: RewardState = {
  error: '',
  rewardSucceededInfo: null,
  isAwaitingNetworkRequest: false,
};

export const rewardReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.startBlockingNetworkRequest, state => {
      state.isAwaitingNetworkRequest = true;
    })
    .addCase(actions.finishBlockingNetworkRequest, state => {
      state.isAwaitingNetworkRequest = false;
    })
    .addCase(actions.setRewardSucceeded, (state, {payload}) => {
      state.rewardSucceededInfo = payload;
    })
    .addCase(actions.clearRewardSucceeded, state => {
      state.rewardSucceededInfo = null;
    })
    .addCase(actions.setErrorMessage, (state, {payload}) => {
      state.error = payload;
    })
    .addCase(actions.clearErrorMessage, state => {
      state.error = '';
    });
});
