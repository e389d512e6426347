import {type Route, titled} from '#/components/headers/screenOptions';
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
  titled('ContactPermissions', 'contact_permission_screen_header', () => ContactPermissionScreen),
  titled('Referrals', 'referral_screen_header', () => ReferralScreen),
  titled('ReferralsV2', 'referral_screen_header', () => ReferralScreenV2),
];
