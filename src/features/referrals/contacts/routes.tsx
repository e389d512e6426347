import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {ContactPermissionScreen} from './ContactPermissionScreen';
import {ReferralScreen} from './ReferralScreen';
import {ReferralScreenV2} from './ReferralScreenV2';

declare module '#/core/navigation' {
  interface RouteParams {
    ContactPermissions: undefined;
    Referrals: undefined;
    ReferralsV2: undefined;
  }
}

export const contactRoutes: Route[] = [
  {
    name: 'ContactPermissions',
    getComponent: () => ContactPermissionScreen,
    options: maybeGetHeaderWithName(translate('contact_permission_screen_header')),
  },
  {
    name: 'Referrals',
    getComponent: () => ReferralScreen,
    options: maybeGetHeaderWithName(translate('referral_screen_header')),
  },
  {
    name: 'ReferralsV2',
    getComponent: () => ReferralScreenV2,
    options: maybeGetHeaderWithName(translate('referral_screen_header')),
  },
];
