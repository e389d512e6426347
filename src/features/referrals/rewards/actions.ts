import {createAction} from '@reduxjs/toolkit';
import type {CashRewardRequest, RewardSucceededInfo} from '#/api/types/referrals';

/** Sends a reward to a bank account. */
export const withdrawReward = createAction<CashRewardRequest>('reward/WITHDRAW_REWARD');

export const startBlockingNetworkRequest = createAction('reward/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequest = createAction('reward/NETWORK_REQUEST_FINISH');
/** Stores the receipt of a withdrawal. Empty if the back end only confirms the withdrawal. */
export const setRewardSucceeded = createAction<Partial<RewardSucceededInfo>>(
  'reward/SET_REWARD_SUCCEEDED',
);
export const clearRewardSucceeded = createAction('reward/CLEAR_REWARD_SUCCEEDED');
export const setErrorMessage = createAction<string>('reward/SET_ERROR_MESSAGE');
export const clearErrorMessage = createAction('reward/CLEAR_ERROR_MESSAGE');
