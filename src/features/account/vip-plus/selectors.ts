import {isChanged} from '#/core/cachedRecords';
import type {RootState} from '#/core/state';
import {getVipPlusContainer, getVipPlusDetails} from '../selectors';

export const getVipPlus = ({vipPlus}: RootState) => vipPlus;

/** Whether they have subscribed, and what was fetched before doesn't know it. */
export const getHasJustSubscribed = (state: RootState): boolean =>
  state.vipPlus.confirmLoanResponse !== null && isChanged(state, 'bootstrap');

/** What the offer to subscribe consists of. */
export const getVipPlusBenefitsContainer = (state: RootState) =>
  getVipPlusContainer(state)?.benefitsContainer;

/** Whether the user has an active subscription. An expired one can be bought again. */
export function getIsSubscribed(state: RootState): boolean {
  const details = getVipPlusDetails(state);
  return Boolean(details) && !details?.actions?.includes('CREATE_NEW_SUBSCRIPTION');
}

/** Whether we know what the user has subscribed to, or could subscribe to. */
export const getIsMembershipKnown = ({bootstrap}: RootState) => bootstrap.payload !== null;
