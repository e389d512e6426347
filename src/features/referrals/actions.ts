import {createAction} from '@reduxjs/toolkit';
import type {ReferralLinkUpdate} from '#/api/types/referrals';

/** Who signs up may have come by somebody's link, which learns their name and number. */
export const maybeUpdateReferralLink = createAction<ReferralLinkUpdate>(
  'referral/UPDATE_REFERRAL_LINK',
);
