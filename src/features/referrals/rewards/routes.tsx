import {maybeGetHeaderWithName, type Route, route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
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

export const rewardRoutes: Route[] = [
  route(
    'ReferralsSentInvitations',
    () => ReferralsInvitationsScreen,
    'referral_invitation_screen_header',
  ),
  route('ReferralsRewards', () => ReferralsRewardsScreen, 'referrals_rewards_screen.header'),
  route('CashRewardScreen', () => CashRewardScreen, 'cash_rewards_screen.header'),
  laterStep({
    name: 'CashRewardSucceeded',
    getComponent: () => CashRewardSucceededScreen,
    options: maybeGetHeaderWithName(),
  }),
];
