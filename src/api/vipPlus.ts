import {withDefaults} from '#/api/applyDefaults';
import {TavuApiClient} from '#/api/client';
import {urlOf, VIP_PLUS_LOAN} from '#/api/endpoints';
import {loanOffer, vipPlusConfirmation} from '#/api/responseDefaults';
import type {VipPlusLoanRequest} from '#/api/types/vipPlus';

export const createVipPlusLoan = (request: VipPlusLoanRequest) =>
  withDefaults(loanOffer, TavuApiClient.post(VIP_PLUS_LOAN, request));

export const confirmVipPlusLoan = (loanUuid: string) =>
  withDefaults(vipPlusConfirmation, TavuApiClient.put(VIP_PLUS_LOAN, {loanUuid}));

export const enableVipPlusSubscriptionAutoRenew = (loanUuid: string) =>
  TavuApiClient.put(urlOf`vip-plus-loan/${loanUuid}/opt-in`);

export const disableVipPlusSubscriptionAutoRenew = (loanUuid: string) =>
  TavuApiClient.put(urlOf`vip-plus-loan/${loanUuid}/opt-out`);
