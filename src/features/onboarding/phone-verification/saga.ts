import type {PayloadAction} from '@reduxjs/toolkit';
import {ApiError, GenericError} from '#/api/errors';
import {handleApiError} from '#/api/requests';
import type {ApiResponse} from '#/api/response';
import {confirmMobileVerification, createMobileVerification} from '#/api/session';
import type {AuthAnswer, PhoneNumber} from '#/api/types/session';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, select, takeEvery} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate, navigationRef} from '#/core/navigation';
import {SessionEnded} from '#/core/sessionEnded';
import type {RootState} from '#/core/state';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/features/onboarding/actions';
import {createVerificationCode as createVerificationCodeAction} from '#/features/onboarding/phone-verification/actions';
import {recoverLogin} from '#/features/onboarding/pin-login/actions';
import {translate} from '#/localisation/i18n';
import {updateAuthState} from '#/session/auth/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {getSigningIn} from '../selectors';
import {turnNewcomerAway} from '../sign-up/turnNewcomerAway';
import * as actions from './actions';
import {getMobileVerificationPhoneNumber} from './selectors';

const getHasStartedPinRecovery = ({mobileVerification}: RootState) =>
  mobileVerification.hasStartedPinRecovery;
const getCode = ({mobileVerification}: RootState) => mobileVerification.verificationCode.trim();

/** Which screen is up: another one, once the person has gone back. */
const getScreenKey = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/**
 * Does one request for the typed phone number, and goes on when it succeeds. A failure is shown on
 * the screen that it names.
 */
function* withPhoneNumber<Answer>(
  screen: string,
  request: (phoneNumber: PhoneNumber) => Promise<ApiResponse<Answer>>,
  goOn: (response: ApiResponse<Answer>, phoneNumber: PhoneNumber) => Generator,
) {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  if (!phoneNumber) {
    throw new InvalidApplicationStateError('Invalid null phone number');
  }
  const screenKey = getScreenKey();
  yield* put(startBlockingNetworkRequest());
  try {
    const response = yield* call(request, phoneNumber);
    // Refused without a word, and no gate screen tells of it.
    if (response.refusal instanceof GenericError) {
      throw response.refusal;
    }
    // Who has gone back meanwhile is not pulled forward again.
    if (response.ok && getScreenKey() === screenKey) {
      yield* put(clearErrorMessage());
      yield* call(goOn, response, phoneNumber);
    }
  } catch (error) {
    if (!(error instanceof SessionEnded)) {
      const errorMessage =
        error instanceof ApiError ? error.getMessage() : translate('generic_error');
      yield* put(setErrorMessage({screen, errorMessage}));
    }
    handleApiError(error);
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}

function* createVerificationCode({payload: smsOnly}: PayloadAction<boolean>) {
  yield* withPhoneNumber(
    'PhoneEntry',
    phoneNumber => createMobileVerification(phoneNumber, smsOnly),
    openCodeScreen,
  );
}

function* openCodeScreen() {
  const isPinRecovery = yield* select(getHasStartedPinRecovery);
  navigate({
    routeName: isPinRecovery ? 'AccountRecoveryMobileVerificationEntry' : 'MobileVerificationEntry',
  });
}

function* submitVerificationCode() {
  const code = yield* select(getCode);
  yield* withPhoneNumber(
    'MobileVerificationEntry',
    phoneNumber => confirmMobileVerification(phoneNumber, code),
    continueWithToken,
  );
}

function* continueWithToken({text}: ApiResponse<AuthAnswer>, phoneNumber: PhoneNumber) {
  const {token, authAction}: AuthAnswer = JSON.parse(text);
  yield* put(updateAuthState({accessToken: token, authAction}));
  if (authAction === 'LOGIN') {
    yield* continueLogin(phoneNumber);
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
function* continueLogin({number}: PhoneNumber) {
  if (yield* select(getHasStartedPinRecovery)) {
    yield* put(emitAnalyticEventAction({name: 'RECOVERY_PIN_ROUTE_AUTHENTICATED'}));
    yield* put(recoverLogin());
    return;
  }
  yield* put(emitAnalyticEventAction({name: 'LOGIN_ROUTE_AUTHENTICATED'}));
  if (yield* select(getSigningIn)) {
    yield* put(verifiedLockScreenPin());
    yield* put(
      emitAnalyticEventAction({name: 'VERIFICATION_CODE_PIN_LOGIN', params: {phoneNumber: number}}),
    );
    navigate({routeName: 'PinLogin'});
  } else {
    navigate({routeName: 'WrongFlowInterstitial'});
  }
}

/** Nobody has an account with the phone number. */
function* continueSignup() {
  if (yield* select(getSigningIn)) {
    yield* put(emitAnalyticEventAction({name: 'VERIFICATION_CODE_WRONG_FLOW'}));
    navigate({routeName: 'WrongFlowInterstitial'});
  } else {
    turnNewcomerAway();
  }
}

export function* watchCreateVerificationCode() {
  yield* takeEvery(createVerificationCodeAction, createVerificationCode);
}

export function* watchConfirmVerificationCode() {
  yield* takeEvery(actions.submitVerificationCode, submitVerificationCode);
}
