import {createReducer} from '@reduxjs/toolkit';
import type {RewardSucceededInfo} from '#/api/types/referrals';
import {setField, setFieldTo} from '#/core/setField';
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
    .addCase(actions.startBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', true))
    .addCase(actions.finishBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', false))
    .addCase(actions.setRewardSucceeded, setField('rewardSucceededInfo'))
    .addCase(actions.clearRewardSucceeded, setFieldTo('rewardSucceededInfo', null))
    .addCase(actions.setErrorMessage, setField('error'))
    .addCase(actions.clearErrorMessage, setFieldTo('error', ''));
});
