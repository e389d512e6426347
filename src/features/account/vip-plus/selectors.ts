import type {RootState} from '#/core/state';
import {getVipPlusContainer, getVipPlusDetails} from '../selectors';

export const getVipPlus = ({vipPlus}: RootState) => vipPlus;

/** The content of the offer to subscribe to VIP Plus. */
export const getVipPlusBenefitsContainer = (state: RootState) =>
  getVipPlusContainer(state)?.benefitsContainer;

/** Whether the user has an active subscription. An expired one can be bought again. */
export function getIsSubscribed(state: RootState): boolean {
  const details = getVipPlusDetails(state);
  return Boolean(details) && !details?.actions?.includes('CREATE_NEW_SUBSCRIPTION');
}

/** Whether the bootstrap payload has loaded. It contains the VIP Plus subscription and the offer. */
export const getIsMembershipKnown = ({bootstrap}: RootState) => bootstrap.payload !== null;
