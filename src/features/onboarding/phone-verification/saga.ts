import type {PayloadAction} from '@reduxjs/toolkit';
import {ApiError} from '#/api/errors';
import {handleApiError} from '#/api/requests';
import {confirmMobileVerification, createMobileVerification} from '#/api/session';
import type {AuthAnswer, PhoneNumber} from '#/api/types/session';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, select, takeEvery} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {getSigningIn} from '#/features/onboarding/selectors';
import {updateAuthState} from '#/session/auth/actions';
import {
  clearErrorMessage,
  createVerificationCode as createVerificationCodeAction,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/handover';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {recoverLogin} from '#/session/pin-login/actions';
import * as actions from './actions';
import {getMobileVerificationPhoneNumber} from './selectors';

const getHasStartedPinRecovery = ({mobileVerification}: RootState) =>
  mobileVerification.hasStartedPinRecovery;
const getCode = ({mobileVerification}: RootState) => mobileVerification.verificationCode.trim();

/** Does one request for the typed phone number. A failure is shown on the screen that it names. */
function* withPhoneNumber(screen: string, request: (phoneNumber: PhoneNumber) => Generator) {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  if (!phoneNumber) {
    throw new InvalidApplicationStateError('Invalid null phone number');
  }
  yield* put(startBlockingNetworkRequest());
  try {
    yield* call(request, phoneNumber);
  } catch (error) {
    if (error instanceof ApiError) {
      yield* put(setErrorMessage({screen, errorMessage: error.getMessage()}));
    }
    handleApiError(error);
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}

function* createVerificationCode({payload: smsOnly}: PayloadAction<boolean>) {
  yield* withPhoneNumber('PhoneEntry', function* (phoneNumber) {
    const response = yield* call(createMobileVerification, phoneNumber, smsOnly);
    if (!response.ok) {
      return;
    }
    yield* put(clearErrorMessage());
    const isPinRecovery = yield* select(getHasStartedPinRecovery);
    navigate({
      routeName: isPinRecovery
        ? 'AccountRecoveryMobileVerificationEntry'
        : 'MobileVerificationEntry',
    });
  });
}

function* submitVerificationCode() {
  yield* withPhoneNumber('MobileVerificationEntry', function* (phoneNumber) {
    const code = yield* select(getCode);
    const response = yield* call(confirmMobileVerification, phoneNumber, code);
    if (!response.ok) {
      return;
    }
    yield* put(clearErrorMessage());
    const {token, authAction}: AuthAnswer = JSON.parse(response.text);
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
  });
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
    navigate({routeName: 'CurpDetailsEntry'});
  }
}

export function* watchCreateVerificationCode() {
  yield* takeEvery(createVerificationCodeAction, createVerificationCode);
}

export function* watchConfirmVerificationCode() {
  yield* takeEvery(actions.submitVerificationCode, submitVerificationCode);
}
