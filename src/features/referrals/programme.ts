import type {RootState} from '#/core/state';
import {getReferralsProgramInfo, getReferralsV2ProgramInfo} from './actions';

/** Asks what the programme offers, in the version that the person takes part in. */
export const getProgramme = (hasReferralsV2: boolean) =>
  hasReferralsV2 ? getReferralsV2ProgramInfo() : getReferralsProgramInfo();

/** What can be earned by inviting, and what has been. */
export const getRewardsStackingInfo = ({referral}: RootState) =>
  (referral.programInfoV2 ?? referral.programInfo)?.rewardsStackingInfo;
