import {createAction} from '@reduxjs/toolkit';
import type {LoanInfo} from '#/api/types/loanOffer';
import type {VipPlusConfirmation} from '#/api/types/vipPlus';

export {setUpdateContainer} from '#/session/featureActions';

/** Requests an offer for the loan that pays for the VIP Plus subscription. */
export const createVipPlusLoanAction = createAction('vipPlus/CREATE_LOAN');
// The payload of the next three actions is the `uuid` of the loan that pays for the subscription.
export const confirmVipPlusLoanAction = createAction<string>('vipPlus/CONFIRM_LOAN');
export const enableVipPlusSubscriptionAutoRenewAction = createAction<string>(
  'vipPlus/ENABLE_SUBSCRIPTION_AUTO_RENEW',
);
export const disableVipPlusSubscriptionAutoRenewAction = createAction<string>(
  'vipPlus/DISABLE_SUBSCRIPTION_AUTO_RENEW',
);

export const setIsLoading = createAction<boolean>('vipPlus/SET_IS_LOADING');
export const setCreateLoanResponse = createAction<LoanInfo>('vipPlus/SET_CREATE_LOAN_RESPONSE');
export const setConfirmLoanResponse = createAction<VipPlusConfirmation>(
  'vipPlus/SET_CONFIRM_LOAN_RESPONSE',
);
