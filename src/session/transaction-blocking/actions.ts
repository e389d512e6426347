import {createAction} from '@reduxjs/toolkit';
import type {ActiveTransactionBlockingAction} from '#/api/types/transactionBlocking';

/**
 * Fetches and shows what the user has to do before another loan: enter a code, or wait. Nothing dispatches this
 * action yet: sagas call `showInterstitialScreen`, which returns whether it has shown something.
 */
export const showTransactionBlockingActionInterstitialScreen = createAction(
  'transactionBlockingAction/SHOW_INTERSTITIAL_SCREEN',
);
/**
 * Opens the screen for entering a code, unless the user has to wait. No screen dispatches this action yet.
 */
export const showTransactionBlockingActionVerificationCodeInterstitialScreen = createAction(
  'transactionBlockingAction/SHOW_VERIFICATION_CODE_INTERSTITIAL_SCREEN',
);
export const setTransactionBlockingActionState = createAction<ActiveTransactionBlockingAction>(
  'transactionBlockingAction/SET_TRANSACTION_BLOCKING_ACTION_STATE',
);
export const setTransactionBlockingActionShowCooldownScreen = createAction<boolean>(
  'transactionBlockingAction/SET_SHOW_COOLDOWN_SCREEN',
);
export const sendTransactionBlockingActionVerificationCode = createAction<string>(
  'transactionBlockingAction/SEND_VERIFICATION_CODE',
);
export const verifyTransactionBlockingActionVerificationCode = createAction<{
  transactionBlockingActionUuid: string;
  code: string;
}>('transactionBlockingAction/VERIFY_CODE');
export const setTransactionBlockingActionVerificationSucceeded = createAction<boolean>(
  'transactionBlockingAction/SET_VERIFICATION_SUCCEEDED',
);
export const setTransactionBlockingActionLoading = createAction<boolean>(
  'transactionBlockingAction/SET_LOADING',
);
export const setTransactionBlockingActionErrorMessage = createAction<string>(
  'transactionBlockingAction/SET_ERROR_MESSAGE',
);
export const reinitTransactionBlockingActionState = createAction(
  'transactionBlockingAction/REINIT_TRANSASCTION_BLOCKING_ACTION_STATE',
);
