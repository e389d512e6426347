import {createSelector} from '@reduxjs/toolkit';
import type {RootState} from '#/core/state';
import {getFullDigits} from './addressBook';

const getProfile = ({bootstrap}: RootState) => bootstrap.payload?.userProfile;

/** Whether the user takes part in the referral programme. */
export const getHasReferrals = (state: RootState) => getProfile(state)?.hasReferrals === true;

/** Whether the user has the second version of the programme. */
export const getHasReferralsV2 = (state: RootState) => getProfile(state)?.hasReferralsV2 === true;

/** Whether the tabs show the user a banner of the second version. */
export const getIsReferralsV2Offered = (state: RootState) =>
  getHasReferrals(state) && getHasReferralsV2(state);

/** Whether the address book has been read. If not, the user is asked for access before inviting friends. */
export const getHasContacts = ({referral}: RootState) => referral.contacts.length > 0;

/** The programme, in the version that the user takes part in. */
const getProgrammeInfo = (state: RootState) =>
  getHasReferralsV2(state) ? state.referral.programInfoV2 : state.referral.programInfo;

export const getHasProgramme = (state: RootState) => getProgrammeInfo(state) !== null;

/** The rewards for inviting friends: those already earned, and those still to earn. */
export const getRewardsStackingInfo = (state: RootState) =>
  getProgrammeInfo(state)?.rewardsStackingInfo;

export const getCashReward = (state: RootState) => getRewardsStackingInfo(state)?.cashRewardInfo;

/** In the first version of the programme, the invitations are only listed with the rewards. */
export const getSentInvitations = (state: RootState) =>
  (getHasReferralsV2(state) &&
    state.referral.programInfoV2?.referralsScreenDetails?.sentInvitationsContainer
      ?.sentInvitations) ||
  getRewardsStackingInfo(state)?.sentInvitations;

/** The digits of the phone numbers of all listed invitations. */
export const getInvitedNumbers = createSelector(
  getSentInvitations,
  invitations => new Set(invitations?.map(({phoneNumber}) => getFullDigits(phoneNumber))),
);
