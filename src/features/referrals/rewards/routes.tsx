import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {ReferralsInvitationsScreen} from '../invitations/ReferralsInvitationsScreen';
import {CashRewardScreen} from './CashRewardScreen';
import {CashRewardSucceededScreen} from './CashRewardSucceededScreen';
import {ReferralsRewardsScreen} from './ReferralsRewardsScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    ReferralsSentInvitations: undefined;
    ReferralsRewards: undefined;
    CashRewardScreen: undefined;
    CashRewardSucceeded: undefined;
  }
}

const cashOptions = maybeGetHeaderWithName(translate('cash_rewards_screen.header'));

export const rewardRoutes: Route[] = [
  {
    name: 'ReferralsSentInvitations',
    getComponent: () => ReferralsInvitationsScreen,
    options: maybeGetHeaderWithName(translate('referral_invitation_screen_header')),
  },
  {
    name: 'ReferralsRewards',
    getComponent: () => ReferralsRewardsScreen,
    options: maybeGetHeaderWithName(translate('referrals_rewards_screen.header')),
  },
  {name: 'CashRewardScreen', getComponent: () => CashRewardScreen, options: cashOptions},
  {
    name: 'CashRewardSucceeded',
    getComponent: () => CashRewardSucceededScreen,
    options: cashOptions,
  },
];
