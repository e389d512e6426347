import {createReducer} from '@reduxjs/toolkit';
import type {RewardSucceededInfo} from '#/api/types/referrals';
import {keep, set} from '#/core/keep';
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
    .addCase(actions.startBlockingNetworkRequest, set('isAwaitingNetworkRequest', true))
    .addCase(actions.finishBlockingNetworkRequest, set('isAwaitingNetworkRequest', false))
    .addCase(actions.setRewardSucceeded, keep('rewardSucceededInfo'))
    .addCase(actions.clearRewardSucceeded, set('rewardSucceededInfo', null))
    .addCase(actions.setErrorMessage, keep('error'))
    .addCase(actions.clearErrorMessage, set('error', ''));
});
