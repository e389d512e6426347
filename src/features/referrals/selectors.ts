import {createSelector} from '@reduxjs/toolkit';
import type {RootState} from '#/core/state';
import {getFullDigits} from './addressBook';

const getProfile = ({bootstrap}: RootState) => bootstrap.payload?.userProfile;

/** The person takes part in the referral programme. */
export const getHasReferrals = (state: RootState) => getProfile(state)?.hasReferrals === true;

/** The programme that opens is the second version of it. */
export const getHasReferralsV2 = (state: RootState) => getProfile(state)?.hasReferralsV2 === true;

/** The tabs invite to take part in the second version. */
export const getIsReferralsV2Offered = (state: RootState) =>
  getHasReferrals(state) && getHasReferralsV2(state);

/** Whether the address book was read. If not, the user is asked for access before inviting. */
export const getHasContacts = ({referral}: RootState) => referral.contacts.length > 0;

/** What the programme offers, in the version that the person takes part in. */
const getProgrammeInfo = (state: RootState) =>
  getHasReferralsV2(state) ? state.referral.programInfoV2 : state.referral.programInfo;

export const getHasProgramme = (state: RootState) => getProgrammeInfo(state) !== null;

/** What can be earned by inviting, and what has been. */
export const getRewardsStackingInfo = (state: RootState) =>
  getProgrammeInfo(state)?.rewardsStackingInfo;

export const getCashReward = (state: RootState) => getRewardsStackingInfo(state)?.cashRewardInfo;

/** The first version of the programme only has the list of the rewards. */
export const getSentInvitations = (state: RootState) =>
  (getHasReferralsV2(state) &&
    state.referral.programInfoV2?.referralsScreenDetails?.sentInvitationsContainer
      ?.sentInvitations) ||
  getRewardsStackingInfo(state)?.sentInvitations;

/** Whom the back end lists as invited, by the numbers that it gives. */
export const getInvitedNumbers = createSelector(
  getSentInvitations,
  invitations => new Set(invitations?.map(({phoneNumber}) => getFullDigits(phoneNumber))),
);
