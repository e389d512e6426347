import type {PayloadAction} from '@reduxjs/toolkit';
import {apiSaga, requireResponse} from '#/api/requests';
import {confirmMobileVerification, createMobileVerification} from '#/api/session';
import type {AuthResponse} from '#/api/types/session';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, select, takeEvery} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {getCurrentScreen, navigate, openOnTop, type RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {forgetAddresses} from '#/features/addresses/actions';
import {hideKeyboard} from '#/platform/hideKeyboard';
import {updateAuthState} from '#/session/auth/actions';
import {getAuthAction} from '#/session/auth/selectors';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {isSigningIn} from '#/session/signed-out/actions';
import {updateSupportReasonAction} from '../account-recovery/actions';
import {supportType} from '../account-recovery/supportType';
import {withPhoneNumber} from '../entry/withPhoneNumber';
import {recoverLogin} from '../pin-login/actions';
import {forgetToken} from '../returnToFlowStart';
import {getSigningIn, getSignupPhoneNumber} from '../selectors';
import {startedSignup} from '../sign-up/actions';
import * as actions from './actions';
import {
  getMobileVerificationPhoneNumber,
  getPhoneNumberDisplay,
  getVerificationCode,
} from './selectors';

const getHasStartedPinRecovery = ({mobileVerification}: RootState) =>
  mobileVerification.hasStartedPinRecovery;

/** Another code can be requested on the screen where the first one is typed. */
const getAskingScreen = () =>
  getCurrentScreen()?.name.endsWith('MobileVerificationEntry')
    ? 'MobileVerificationEntry'
    : 'PhoneEntry';

/** Whoever wanted to sign in has already confirmed the number with which they sign up. */
function* getIsConfirmed() {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  const params = getCurrentScreen()?.params as RouteParams['PhoneAndEmailEntry'];
  // The token is gone once a code was requested for another number.
  const hasToken = (yield* select(getAuthAction)) === 'SIGNUP';
  return hasToken && phoneNumber !== null && phoneNumber.number === params?.confirmedNumber;
}

function* createVerificationCode({payload: smsOnly}: PayloadAction<boolean>) {
  if (yield* call(getIsConfirmed)) {
    yield* call(beginSignup);
    return;
  }
  yield* call(forgetToken);
  // The field can be edited while the code is on its way.
  const phoneNumberDisplay = yield* select(getPhoneNumberDisplay);
  yield* withPhoneNumber(
    getAskingScreen(),
    phoneNumber => apiSaga(createMobileVerification, phoneNumber, smsOnly),
    () => openCodeScreen(smsOnly, phoneNumberDisplay),
  );
}

function* openCodeScreen(isSentBySms: boolean, phoneNumber: string) {
  yield* put(actions.sentVerificationCode(isSentBySms));
  const isPinRecovery = yield* select(getHasStartedPinRecovery);
  // Who was asked for a code before finds their way back to the number that they have typed now.
  const open = getAskingScreen() === 'PhoneEntry' ? openOnTop : navigate;
  open({
    routeName: isPinRecovery ? 'AccountRecoveryMobileVerificationEntry' : 'MobileVerificationEntry',
    params: {phoneNumber},
  });
}

function* submitVerificationCode() {
  hideKeyboard();
  yield* put(updateSupportReasonAction(supportType.NO_PIN_EMAIL));
  yield* call(forgetToken);
  const code = yield* select(getVerificationCode);
  yield* withPhoneNumber(
    'MobileVerificationEntry',
    phoneNumber => requireResponse(confirmMobileVerification, phoneNumber, code),
    continueWithToken,
  );
}

function* continueWithToken({token, authAction}: AuthResponse) {
  yield* put(updateAuthState({accessToken: token, authAction}));
  if (authAction === 'LOGIN') {
    yield* continueLogin();
  } else if (authAction === 'SIGNUP') {
    yield* continueSignup();
  } else {
    yield* put(emitAnalyticEventAction({name: 'VERIFICATION_CODE_INVALID_AUTH_ACTION'}));
    throw new InvalidApplicationStateError(
      `Invalid authAction from PIN confirmation. Was ${authAction}`,
    );
  }
  yield* put(actions.completedMobileVerification());
}

/** The phone number belongs to an account. */
function* continueLogin() {
  if (yield* select(getHasStartedPinRecovery)) {
    yield* put(emitAnalyticEventAction({name: 'RECOVERY_PIN_ROUTE_AUTHENTICATED'}));
    yield* put(recoverLogin());
    return;
  }
  yield* put(emitAnalyticEventAction({name: 'LOGIN_ROUTE_AUTHENTICATED'}));
  if (yield* select(getSigningIn)) {
    yield* put(verifiedLockScreenPin());
    yield* put(emitAnalyticEventAction({name: 'VERIFICATION_CODE_PIN_LOGIN'}));
    navigate({routeName: 'PinLogin'});
  } else {
    navigate({routeName: 'WrongFlowInterstitial', params: {signingIn: false}});
  }
}

/** Nobody has an account with the phone number. */
function* continueSignup() {
  // Users who have forgotten their PIN have an account, but with another number.
  if (yield* select(getHasStartedPinRecovery)) {
    yield* put(isSigningIn(true));
  }
  if (yield* select(getSigningIn)) {
    const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
    yield* put(emitAnalyticEventAction({name: 'VERIFICATION_CODE_WRONG_FLOW'}));
    navigate({
      routeName: 'WrongFlowInterstitial',
      params: {signingIn: true, confirmedNumber: phoneNumber?.number},
    });
  } else {
    yield* call(beginSignup);
  }
}

/** Whoever confirms the same number again goes on with what they had typed. Others begin afresh. */
function* beginSignup() {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  const earlier = yield* select(getSignupPhoneNumber);
  if (phoneNumber?.number !== earlier?.number) {
    yield* put(forgetAddresses());
    yield* put(startedSignup(phoneNumber));
  }
  navigate({routeName: 'CurpDetailsEntry'});
}

export function* watchCreateVerificationCode() {
  yield* takeEvery(actions.createVerificationCode, createVerificationCode);
}

export function* watchConfirmVerificationCode() {
  yield* takeEvery(actions.submitVerificationCode, submitVerificationCode);
}
