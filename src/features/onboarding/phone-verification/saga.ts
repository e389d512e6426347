import type {PayloadAction} from '@reduxjs/toolkit';
import {apiSaga, getErrorMessage, requireAnswer, requireMembers} from '#/api/requests';
import {confirmMobileVerification, createMobileVerification} from '#/api/session';
import type {AuthAnswer, PhoneNumber} from '#/api/types/session';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, race, type SagaGenerator, select, takeEvery} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {screenIsLeft} from '#/core/screenIsLeft';
import type {RootState} from '#/core/state';
import {updateAuthState} from '#/session/auth/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '../actions';
import {recoverLogin} from '../pin-login/actions';
import {getSigningIn} from '../selectors';
import * as actions from './actions';
import {getMobileVerificationPhoneNumber} from './selectors';

const getHasStartedPinRecovery = ({mobileVerification}: RootState) =>
  mobileVerification.hasStartedPinRecovery;
const getCode = ({mobileVerification}: RootState) => mobileVerification.verificationCode.trim();

/**
 * Does one request for the typed phone number, and goes on when it succeeds, unless the person has
 * gone back meanwhile. A failure is shown on the screen that is named.
 */
function* withPhoneNumber<Answer>(
  screen: string,
  request: (phoneNumber: PhoneNumber) => SagaGenerator<Answer>,
  goOn: (answer: Answer) => Generator,
) {
  const phoneNumber = yield* select(getMobileVerificationPhoneNumber);
  if (!phoneNumber) {
    throw new InvalidApplicationStateError('Invalid null phone number');
  }
  yield* put(startBlockingNetworkRequest());
  try {
    const {answer, hasLeft} = yield* race({
      answer: call(request, phoneNumber),
      hasLeft: call(screenIsLeft),
    });
    if (!hasLeft) {
      yield* put(clearErrorMessage());
      yield* call(goOn, answer as Answer);
    }
  } catch (error) {
    yield* put(setErrorMessage({screen, errorMessage: getErrorMessage(error)}));
  } finally {
    yield* put(finishBlockingNetworkRequest());
  }
}

/** Another code can be asked for where the first is typed. */
const getAskingScreen = () =>
  getCurrentScreen()?.name === 'MobileVerificationEntry' ? 'MobileVerificationEntry' : 'PhoneEntry';

function* createVerificationCode({payload: smsOnly}: PayloadAction<boolean>) {
  yield* withPhoneNumber(
    getAskingScreen(),
    phoneNumber => apiSaga(createMobileVerification, phoneNumber, smsOnly),
    () => openCodeScreen(smsOnly),
  );
}

function* openCodeScreen(isSentBySms: boolean) {
  yield* put(actions.sentVerificationCode(isSentBySms));
  const isPinRecovery = yield* select(getHasStartedPinRecovery);
  navigate({
    routeName: isPinRecovery ? 'AccountRecoveryMobileVerificationEntry' : 'MobileVerificationEntry',
  });
}

function* submitVerificationCode() {
  const code = yield* select(getCode);
  yield* withPhoneNumber(
    'MobileVerificationEntry',
    phoneNumber => requireAnswer(confirmMobileVerification, phoneNumber, code),
    continueWithToken,
  );
}

function* continueWithToken(answer: AuthAnswer) {
  const {token, authAction} = requireMembers(answer, 'token', 'authAction');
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
  yield* takeEvery(actions.createVerificationCode, createVerificationCode);
}

export function* watchConfirmVerificationCode() {
  yield* takeEvery(actions.submitVerificationCode, submitVerificationCode);
}
