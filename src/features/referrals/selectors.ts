import type {RootState} from '#/core/state';

const getProfile = ({bootstrap}: RootState) => bootstrap.payload?.userProfile;

/** The person takes part in the referral programme. */
export const getHasReferrals = (state: RootState) => getProfile(state)?.hasReferrals === true;

/** The person takes part in the second version of it. */
export const getHasReferralsV2 = (state: RootState) =>
  getHasReferrals(state) && getProfile(state)?.hasReferralsV2 === true;

/** Whether the address book was read. If not, the user is asked for access before inviting. */
export const getHasContacts = ({referral}: RootState) => referral.contacts.length > 0;

/** What can be earned by inviting, and what has been. */
export const getRewardsStackingInfo = ({referral}: RootState) =>
  (referral.programInfoV2 ?? referral.programInfo)?.rewardsStackingInfo;
