import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {storeReference} from '#/core/storeReference';
import {translate} from '#/localisation/i18n';
import {CodeEntrySupportButton} from './components/CodeEntrySupportButton';
import {PinLoginScreen} from './pin-login/PinLoginScreen';
import {LocationEntry} from './screens/LocationEntry';
import {MobileVerificationEntry} from './screens/MobileVerificationEntry';
import {PhoneAndEmailEntry} from './screens/PhoneAndEmailEntry';
import {PhoneEntry} from './screens/PhoneEntry';
import {StartScreen} from './screens/StartScreen';
import {WrongFlowInterstitial} from './screens/WrongFlowInterstitial';
import {getSigningIn} from './selectors';

declare module '#/core/navigation' {
  interface RouteParams {
    Start: undefined;
    PhoneEntry: undefined;
    PhoneAndEmailEntry: undefined;
    MobileVerificationEntry: undefined;
    PinLogin: undefined;
    WrongFlowInterstitial: undefined;
    LocationEntry: undefined;
    // Known by name, and has no screen yet.
    AccountRecoveryMobileVerificationEntry: undefined;
  }
}

const getPhoneTitle = () =>
  translate(
    getSigningIn(storeReference.getState()) ? 'onboarding_signin_title' : 'onboarding_signup_title',
  );

/** A route of both navigators: the location may be asked for before home is shown, or from there. */
export const locationEntryRoute: Route = {
  name: 'LocationEntry',
  getComponent: () => LocationEntry,
  options: maybeGetHeaderWithName(),
};

/** The signed-out routes. The first is where a person starts. */
export const loggedOutRoutes: Route[] = [
  {name: 'Start', getComponent: () => StartScreen, options: maybeGetHeaderWithName()},
  {
    name: 'PhoneEntry',
    getComponent: () => PhoneEntry,
    options: () => maybeGetHeaderWithName(getPhoneTitle()),
  },
  {
    name: 'PhoneAndEmailEntry',
    getComponent: () => PhoneAndEmailEntry,
    options: maybeGetHeaderWithName(translate('onboarding_signup_title')),
  },
  {
    name: 'MobileVerificationEntry',
    getComponent: () => MobileVerificationEntry,
    options: {
      ...maybeGetHeaderWithName(translate('ui_confirmation_code_title')),
      headerRight: () => <CodeEntrySupportButton />,
    },
  },
  {
    name: 'PinLogin',
    getComponent: () => PinLoginScreen,
    options: maybeGetHeaderWithName(translate('onboarding_pin_title')),
  },
  {
    name: 'WrongFlowInterstitial',
    getComponent: () => WrongFlowInterstitial,
    options: maybeGetHeaderWithName(translate('payment_welcome_to_tavu')),
  },
  locationEntryRoute,
];
