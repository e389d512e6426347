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
import {updateSupportReasonAction} from '../account-recovery/actions';
import {supportType} from '../account-recovery/supportType';
import {clearToken} from '../clearToken';
import {withPhoneNumber} from '../entry/withPhoneNumber';
import {recoverLogin} from '../pin-login/actions';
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

/**
 * Returns the screen that has requested the code and shows its errors. This is the code screen if the user
 * has requested another code there, or else the phone form.
 */
const getRequestingScreen = () =>
  getCurrentScreen()?.name.endsWith('MobileVerificationEntry')
    ? 'MobileVerificationEntry'
    : 'PhoneEntry';

/**
 * Returns whether the phone number is already verified. If a user without an account has tried to sign in,
 * they can sign up without another code.
 */
function* isNumberVerified() {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  const params = getCurrentScreen()?.params as RouteParams['PhoneAndEmailEntry'];
  // The token is cleared when the user requests a code for another number.
  const hasToken = (yield* select(getAuthAction)) === 'SIGNUP';
  return hasToken && phoneNumber !== null && phoneNumber.number === params?.confirmedNumber;
}

function* createVerificationCode({payload: smsOnly}: PayloadAction<boolean>) {
  if (yield* call(isNumberVerified)) {
    yield* call(beginSignup);
    return;
  }
  yield* call(clearToken);
  yield* withPhoneNumber(
    getRequestingScreen(),
    phoneNumber => apiSaga(createMobileVerification, phoneNumber, smsOnly),
    () => openCodeScreen(smsOnly),
  );
}

function* openCodeScreen(isSentBySms: boolean) {
  yield* put(actions.sentVerificationCode(isSentBySms));
  const isPinRecovery = yield* select(getHasStartedPinRecovery);
  // The phone form always opens a new code screen. Otherwise, going back could lead to an earlier phone form.
  const open = getRequestingScreen() === 'PhoneEntry' ? openOnTop : navigate;
  open({
    routeName: isPinRecovery ? 'AccountRecoveryMobileVerificationEntry' : 'MobileVerificationEntry',
    params: {phoneNumber: yield* select(getPhoneNumberDisplay)},
  });
}

function* submitVerificationCode() {
  hideKeyboard();
  yield* put(updateSupportReasonAction(supportType.NO_PIN_EMAIL));
  yield* call(clearToken);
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

/** Continues after the user has verified a phone number that has an account. */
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

/** Continues after the user has verified a phone number that has no account. */
function* continueSignup() {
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

/**
 * Opens the first form of the sign-up. If the user has verified another phone number than before, the earlier
 * input is cleared.
 */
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
