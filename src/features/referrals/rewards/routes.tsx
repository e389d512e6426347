import {maybeGetHeaderWithName, type Route, route} from '#/components/headers/screenOptions';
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

const cashRewardHeader = maybeGetHeaderWithName(translate('cash_rewards_screen.header'));

export const rewardRoutes: Route[] = [
  route(
    'ReferralsSentInvitations',
    () => ReferralsInvitationsScreen,
    'referral_invitation_screen_header',
  ),
  route('ReferralsRewards', () => ReferralsRewardsScreen, 'referrals_rewards_screen.header'),
  {name: 'CashRewardScreen', getComponent: () => CashRewardScreen, options: cashRewardHeader},
  {
    name: 'CashRewardSucceeded',
    getComponent: () => CashRewardSucceededScreen,
    options: cashRewardHeader,
  },
];
