import type {RootState} from '#/core/state';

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

/** What can be earned by inviting, and what has been. */
export const getRewardsStackingInfo = ({referral}: RootState) =>
  (referral.programInfoV2 ?? referral.programInfo)?.rewardsStackingInfo;
