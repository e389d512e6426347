import type {RootState} from '#/core/state';
import {picksOneByOne} from '#/platform/contacts';

const getProfile = ({bootstrap}: RootState) => bootstrap.payload?.userProfile;

/** Whether the user takes part in the referral programme. */
export const getHasReferrals = (state: RootState) => getProfile(state)?.hasReferrals === true;

/** Whether the user has the second version of the referral programme. */
export const getHasReferralsV2 = (state: RootState) => getProfile(state)?.hasReferralsV2 === true;

/** Whether the home and account tabs show a banner for the second version of the referral programme. */
export const getIsReferralsV2Offered = (state: RootState) =>
  getHasReferrals(state) && getHasReferralsV2(state);

/**
 * Whether the referral programme can open without a request for access to the contacts. On Android, the user picks
 * contacts there.
 */
export const getCanSkipAccess = ({referral}: RootState) =>
  picksOneByOne || referral.contacts.length > 0;

/** Returns the user's version of the referral programme. */
const getProgrammeInfo = (state: RootState) =>
  getHasReferralsV2(state) ? state.referral.programInfoV2 : state.referral.programInfo;

export const getHasProgramme = (state: RootState) => getProgrammeInfo(state) !== null;

/** The rewards for inviting friends: those already earned, and those still to earn. */
export const getRewardsStackingInfo = (state: RootState) =>
  getProgrammeInfo(state)?.rewardsStackingInfo;

export const getCashReward = (state: RootState) => getRewardsStackingInfo(state)?.cashRewardInfo;
