import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';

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

function CodeEntrySupport() {
  const {CodeEntrySupportButton} = require('./components/CodeEntrySupportButton');
  return <CodeEntrySupportButton />;
}

/** A route of both navigators: the location may be asked for before home is shown, or from there. */
export const locationEntryRoute: Route = {
  name: 'LocationEntry',
  getComponent: () => require('./screens/LocationEntry').LocationEntry,
  options: maybeGetHeaderWithName(),
};

/** The signed-out routes. The first is where a person starts. */
export const getLoggedOutRoutes = (useSignIn: boolean): Route[] => [
  {
    name: 'Start',
    getComponent: () => require('./screens/StartScreen').StartScreen,
    options: maybeGetHeaderWithName(),
  },
  {
    name: 'PhoneEntry',
    getComponent: () => require('./screens/PhoneEntry').PhoneEntry,
    options: maybeGetHeaderWithName(
      translate(useSignIn ? 'onboarding_signin_title' : 'onboarding_signup_title'),
    ),
  },
  {
    name: 'PhoneAndEmailEntry',
    getComponent: () => require('./screens/PhoneAndEmailEntry').PhoneAndEmailEntry,
    options: maybeGetHeaderWithName(translate('onboarding_signup_title')),
  },
  {
    name: 'MobileVerificationEntry',
    getComponent: () => require('./screens/MobileVerificationEntry').MobileVerificationEntry,
    options: {
      ...maybeGetHeaderWithName(translate('ui_confirmation_code_title')),
      headerRight: CodeEntrySupport,
    },
  },
  {
    name: 'PinLogin',
    getComponent: () => require('#/session/pin-login/PinLoginScreen').PinLoginScreen,
    options: maybeGetHeaderWithName(translate('onboarding_pin_title')),
  },
  {
    name: 'WrongFlowInterstitial',
    getComponent: () => require('./screens/WrongFlowInterstitial').WrongFlowInterstitial,
    options: maybeGetHeaderWithName(translate('payment_welcome_to_tavu')),
  },
  locationEntryRoute,
];
