import {maybeGetHeaderWithName, type Route, route} from '#/components/headers/screenOptions';
import {getStep} from '#/components/headers/signupProgress';
import {storeReference} from '#/core/storeReference';
import {addressCompletionRoute, addressEntryRoute} from '#/features/addresses/routes';
import {translate} from '#/localisation/i18n';
import {accountRecoveryRoutes} from './account-recovery/routes';
import {CodeEntrySupportButton} from './components/CodeEntrySupportButton';
import {PinLoginScreen} from './pin-login/PinLoginScreen';
import {ConfirmCurpDetailsScreen} from './screens/ConfirmCurpDetailsScreen';
import {CurpDetailsEntryScreen} from './screens/CurpDetailsEntryScreen';
import {DocumentEntryScreen} from './screens/DocumentEntryScreen';
import {GeolocationPrompt} from './screens/GeolocationPrompt';
import {LocationEntry} from './screens/LocationEntry';
import {MobileVerificationEntry} from './screens/MobileVerificationEntry';
import {OccupationEntryWithIncome} from './screens/OccupationEntryWithIncome';
import {PhoneAndEmailEntry} from './screens/PhoneAndEmailEntry';
import {PhoneEntry} from './screens/PhoneEntry';
import {SignupBlocked} from './screens/SignupBlocked';
import {SignupErrorScreen} from './screens/SignupErrorScreen';
import {SignupPinConfirmation} from './screens/SignupPinConfirmation';
import {SignupPinEntry} from './screens/SignupPinEntry';
import {StartScreen} from './screens/StartScreen';
import {WrongCurpInterstitial} from './screens/WrongCurpInterstitial';
import {WrongFlowInterstitial} from './screens/WrongFlowInterstitial';
import {getSigningIn} from './selectors';

declare module '#/core/navigation' {
  interface RouteParams {
    Start: undefined;
    PhoneEntry: undefined;
    /** `confirmedNumber` is a phone number that the user has just verified. It needs no other code. */
    PhoneAndEmailEntry: {confirmedNumber?: string} | undefined;
    MobileVerificationEntry: {phoneNumber: string};
    PinLogin: undefined;
    /** `signingIn` is true if the user wanted to sign in, and false if they wanted to sign up. */
    WrongFlowInterstitial: {signingIn: boolean; confirmedNumber?: string};
    WrongCurpInterstitial: undefined;
    CurpDetailsEntry: undefined;
    DocumentEntry: undefined;
    ConfirmCurpDetails: undefined;
    OccupationEntryWithIncome: undefined;
    GeolocationPrompt: undefined;
    SignupPinEntry: undefined;
    SignupPinConfirmation: undefined;
    SignupBlocked: undefined;
    SignupErrorScreen: undefined;
    LocationEntry: undefined;
  }
}

const getPhoneTitle = () =>
  translate(
    getSigningIn(storeReference.getState()) ? 'onboarding_signin_title' : 'onboarding_signup_title',
  );

/** Returns a header such as "Step 2 of 4" for a screen of the sign-up. */
function getOnboardingStepHeader(screenName: string) {
  const {step, total} = getStep(screenName);
  return maybeGetHeaderWithName(translate('onboarding_step', {0: step, 1: total}));
}

const signupStep = (route: Route): Route => ({
  ...route,
  options: getOnboardingStepHeader(route.name),
});

/**
 * Both navigators contain this route, because the location can be requested before home opens, or from home.
 */
export const locationEntryRoute: Route = {
  name: 'LocationEntry',
  getComponent: () => LocationEntry,
  options: maybeGetHeaderWithName(),
};

/** The screens of the sign-up, in order. */
const signupRoutes: Route[] = [
  signupStep({name: 'CurpDetailsEntry', getComponent: () => CurpDetailsEntryScreen}),
  signupStep({name: 'DocumentEntry', getComponent: () => DocumentEntryScreen}),
  signupStep({name: 'ConfirmCurpDetails', getComponent: () => ConfirmCurpDetailsScreen}),
  signupStep({name: 'OccupationEntryWithIncome', getComponent: () => OccupationEntryWithIncome}),
  signupStep(addressEntryRoute),
  signupStep(addressCompletionRoute),
  signupStep({name: 'GeolocationPrompt', getComponent: () => GeolocationPrompt}),
  route('SignupPinEntry', () => SignupPinEntry, 'ui_pin_create'),
  route('SignupPinConfirmation', () => SignupPinConfirmation, 'ui_pin_confirm'),
  route('WrongCurpInterstitial', () => WrongCurpInterstitial, 'payment_welcome_to_tavu'),
  {name: 'SignupBlocked', getComponent: () => SignupBlocked, options: maybeGetHeaderWithName()},
  {name: 'SignupErrorScreen', getComponent: () => SignupErrorScreen},
];

/** The routes for users who aren't signed in. The first route is the initial screen. */
export const loggedOutRoutes: Route[] = [
  {name: 'Start', getComponent: () => StartScreen, options: maybeGetHeaderWithName()},
  {
    name: 'PhoneEntry',
    getComponent: () => PhoneEntry,
    options: () => maybeGetHeaderWithName(getPhoneTitle()),
  },
  route('PhoneAndEmailEntry', () => PhoneAndEmailEntry, 'onboarding_signup_title'),
  {
    name: 'MobileVerificationEntry',
    getComponent: () => MobileVerificationEntry,
    options: {
      ...maybeGetHeaderWithName(translate('ui_confirmation_code_title')),
      headerRight: () => <CodeEntrySupportButton />,
    },
  },
  route('PinLogin', () => PinLoginScreen, 'onboarding_pin_title'),
  route('WrongFlowInterstitial', () => WrongFlowInterstitial, 'payment_welcome_to_tavu'),
  ...signupRoutes,
  locationEntryRoute,
  ...accountRecoveryRoutes,
];
