import {type Route, route} from '#/components/headers/screenOptions';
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
  route('ContactPermissions', () => ContactPermissionScreen, 'contact_permission_screen_header'),
  route('Referrals', () => ReferralScreen, 'referral_screen_header'),
  route('ReferralsV2', () => ReferralScreenV2, 'referral_screen_header'),
];
