import type {RootState} from '#/core/state';
import {getVipPlusContainer} from '../selectors';

export const getVipPlus = ({vipPlus}: RootState) => vipPlus;

/** What the offer to subscribe consists of. */
export const getVipPlusBenefitsContainer = (state: RootState) =>
  getVipPlusContainer(state)?.benefitsContainer;

/** The back end has told what the person has subscribed to, and could. */
export const getIsMembershipKnown = ({bootstrap}: RootState) => bootstrap.payload !== null;
