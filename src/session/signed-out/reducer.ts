import {createReducer} from '@reduxjs/toolkit';
import {setField, setFieldTo} from '#/core/setField';
import {reset} from '#/session/featureActions';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  isSigningIn,
  setErrorMessage,
  startBlockingNetworkRequest,
} from './actions';

/** The names of the routes whose screens can show an error. */
const SCREENS_WITH_ERRORS = [
  'AccountRecoveryAccessToEmailChoice',
  'AccountRecoveryWrongCurpError',
  'AccountRecoveryChoice',
  'AccountRecoveryPhoneEntry',
  'PhoneRecoveryCurpEntry',
  'PhoneRecoveryPinEntry',
  'PinRecoveryPhoneEntry',
  'AccountRecoveryNewPhoneEntry',
  'AccountRecoveryNewPhoneVerification',
  'AccountRecoveryNewPhoneVerificationV2',
  'AccountRecoveryPinLogin',
  'AccountRecoveryMobileVerificationEntry',
  'AccountRecoveryEmail',
  'AccountRecoveryEmailPin',
  'AccountRecoveryPinEntry',
  'AccountRecoveryPinConfirmation',
  'AccountRecoverySupport',
  'AccountRecoveryUpdateCredentialsScreen',
  'GeolocationPrompt',
  'MobileVerificationEntry',
  'PhoneEntry',
  'PinLogin',
  'OccupationEntryWithIncome',
  'Start',
  'SignupErrorScreen',
  'SignupPinConfirmation',
  'SignupPinEntry',
  'DocumentEntry',
  'SignupBlocked',
  'ConfirmCurpDetails',
  'AddressCompletion',
  'AddressEntry',
];

interface OnboardingState {
  errorMessages: Record<string, string | null>;
  /** Whether a request is in flight that the user has to wait for. */
  isAwaitingNetworkRequest: boolean;
  /** Whether the user has chosen to sign in, not to sign up. */
  signingIn: boolean;
}

declare module '#/core/state' {
  interface RootState {
    onboarding: OnboardingState;
  }
}

const initialState: OnboardingState = {
  errorMessages: Object.fromEntries(SCREENS_WITH_ERRORS.map(screen => [screen, null])),
  isAwaitingNetworkRequest: false,
  signingIn: false,
};

export const onboardingReducer = createReducer(initialState, builder => {
  builder
    .addCase(reset, () => initialState)
    .addCase(startBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', true))
    .addCase(finishBlockingNetworkRequest, setFieldTo('isAwaitingNetworkRequest', false))
    .addCase(setErrorMessage, (state, {payload: {screen, errorMessage}}) => {
      state.errorMessages[screen] = errorMessage;
    })
    .addCase(clearErrorMessage, setFieldTo('errorMessages', initialState.errorMessages))
    .addCase(isSigningIn, setField('signingIn'));
});
