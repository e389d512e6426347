import {NavigationContainer} from '@react-navigation/native';
import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {RouteStack} from '#/components/screens/RouteStack';
import {navigationRef} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {theme} from '#/theme/theme';
import {WaitlistContactPermissionScreen} from './WaitlistContactPermissionScreen';
import {WaitlistReferralScreen} from './WaitlistReferralScreen';
import {WaitlistWelcomeScreen} from './WaitlistWelcomeScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    ApplicationWaitlistReferrals: undefined;
    WaitlistContactPermission: undefined;
    WaitlistReferrals: undefined;
  }
}

const routes: Route[] = [
  {
    name: 'ApplicationWaitlistReferrals',
    getComponent: () => WaitlistWelcomeScreen,
    options: maybeGetHeaderWithName(),
  },
  {
    name: 'WaitlistContactPermission',
    getComponent: () => WaitlistContactPermissionScreen,
    options: maybeGetHeaderWithName(translate('waitlist_referrals_contact_access')),
  },
  {
    name: 'WaitlistReferrals',
    getComponent: () => WaitlistReferralScreen,
    options: {
      title: translate('waitlist_referrals_contact_list'),
      // There is no back arrow, but the system's back button and gesture lead to the first page.
      headerLeft: () => null,
    },
  },
];

/** All screens for users on the waitlist who can move up by inviting friends. */
export const WaitlistReferralsStackNavigatorContainer = () => (
  <NavigationContainer documentTitle={{enabled: false}} ref={navigationRef} theme={theme}>
    <RouteStack routes={routes} />
  </NavigationContainer>
);
