import {Keyboard} from 'react-native';
import {call, put, type SagaGenerator, select} from '#/core/effects';
import {getCurrentScreen, navigate, navigateByName, type RouteName} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {type TranslationKey, translate} from '#/localisation/i18n';
import {isLocationAllowed} from '#/platform/locationPermission';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {clearErrorMessage, setErrorMessage} from '#/session/signed-out/actions';
import {invalidPinEntry, startSignupRequest} from './actions';
import {checkIsValidCurp} from './curp';
import {requestGeolocation} from './location';

interface Step {
  /** The screen that follows this step. */
  next?: RouteName;
  /** Returns whether the user may continue. If not, shows an error or opens another screen. */
  beforeAdvance?: () => SagaGenerator<boolean>;
}

/** The digits in ascending and descending order. A PIN that is part of this text is too easy to guess. */
const DIGITS_IN_A_ROW = '0123456789876543210';

const getSignup = ({signup}: RootState) => signup;

function* rejectPin(reason: TranslationKey) {
  yield* put(invalidPinEntry());
  yield* put(setErrorMessage({screen: 'SignupPinEntry', errorMessage: translate(reason)}));
}

function* validatePinsAreNotSequential(): SagaGenerator<boolean> {
  const {firstPin} = yield* select(getSignup);
  // A double tap on the previous screen's button submits this screen without a PIN.
  if (!firstPin) {
    return false;
  }
  if (DIGITS_IN_A_ROW.includes(firstPin)) {
    yield* rejectPin('onboarding_pin_consecutive_digits');
    return false;
  }
  return true;
}

function* validatePinsMatchAndStartNetworkRequest(): SagaGenerator<boolean> {
  const {firstPin, secondPin} = yield* select(getSignup);
  if (firstPin === secondPin) {
    // The user has just typed the PIN twice, so the app needn't be unlocked with it.
    yield* put(verifiedLockScreenPin());
    yield* put(startSignupRequest());
  } else {
    yield* rejectPin('onboarding_code_prompt_error');
    navigate({routeName: 'SignupPinEntry'});
  }
  return false;
}

/**
 * In version "V4" of the sign-up, the back end also needs the user's location. If the phone would show its
 * permission dialog now, `GeolocationPrompt` explains the reason first.
 */
function* preAdvanceAddressCompletion(): SagaGenerator<boolean> {
  const {flowType} = yield* select(getSignup);
  if (flowType !== 'V4') {
    return true;
  }
  if (yield* call(isLocationAllowed)) {
    return yield* call(requestGeolocation);
  }
  navigate({routeName: 'GeolocationPrompt'});
  return false;
}

/** The steps of the sign-up. The key is the screen that submits the step. */
const steps: {[Name in RouteName]?: Step} = {
  DocumentEntry: {beforeAdvance: checkIsValidCurp, next: 'OccupationEntryWithIncome'},
  ConfirmCurpDetails: {next: 'OccupationEntryWithIncome'},
  OccupationEntryWithIncome: {next: 'AddressEntry'},
  AddressCompletion: {beforeAdvance: preAdvanceAddressCompletion, next: 'SignupPinEntry'},
  GeolocationPrompt: {beforeAdvance: requestGeolocation, next: 'SignupPinEntry'},
  SignupPinEntry: {beforeAdvance: validatePinsAreNotSequential, next: 'SignupPinConfirmation'},
  SignupPinConfirmation: {beforeAdvance: validatePinsMatchAndStartNetworkRequest},
};

/** Checks the submitted screen, and opens the next one. */
export function* advanceToNext() {
  yield* put(clearErrorMessage());
  const {next, beforeAdvance} = steps[getCurrentScreen()?.name as RouteName] ?? {};
  const mayAdvance = !beforeAdvance || (yield* call(beforeAdvance));
  if (mayAdvance && next) {
    Keyboard.dismiss();
    // Only the address screens read this parameter, which says what the address is for.
    navigateByName(next, {addressType: AddressType.SIGNUP});
  }
}

/**
 * Opens the screen after the address. No screen needs this saga yet, because `advanceToNext` does the same.
 */
export function* getPostAddressCompletionRoute() {
  if (yield* call(preAdvanceAddressCompletion)) {
    navigate({routeName: 'SignupPinEntry'});
  }
}
