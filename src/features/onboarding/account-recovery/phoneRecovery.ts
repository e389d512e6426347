import * as api from '#/api/accountRecovery';
import {AccountRecoveryIDVProcessingError, isRefusal, LoanRejectionError} from '#/api/errors';
import {apiSaga, requireResponse} from '#/api/requests';
import {emitAnalyticEventAction} from '#/core/analytics';
import {call, put, select} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate, replaceScreen} from '#/core/navigation';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {clearToken} from '../clearToken';
import {requirePhoneNumber, withPhoneNumber} from '../entry/withPhoneNumber';
import {updatePhoneNumber, updatePin} from '../phone-verification/actions';
import {
  getCurp,
  getCurrentPin,
  getPhoneNumberDisplay,
  getVerificationCode,
} from '../phone-verification/selectors';
import {loginError} from '../pin-login/actions';
import {finishForScreen, requestForScreen} from '../requestForScreen';
import * as actions from './actions';
import {getEmailVerificationCode, getIsNewRecoveryFlow, getPinCode} from './selectors';
import {handleCodeSent, openSession, storeToken} from './steps';

/** Returns the screen that explains why the account can't be recovered, or undefined if the user can retry. */
function findRejectionScreen(error: unknown) {
  if (error instanceof LoanRejectionError) {
    return 'ApplicationRejection';
  }
  if (error instanceof AccountRecoveryIDVProcessingError) {
    return 'AccountRecoveryVerificationInProgress';
  }
  return isRefusal(error) ? 'AccountRecoveryWrongCurpError' : undefined;
}

/** Checks whether an account can be recovered with this CURP. Returns the next screen. */
function* checkCurp(curp: string) {
  try {
    const response = yield* requireResponse(api.getCurpExistsForAccountRecoveryV2, curp);
    yield* storeToken('ACCOUNT_RECOVERY', response);
    yield* put(actions.updateAccountRecoveryWithIDVMaskedEmail(response.maskedEmail));
    yield* put(actions.updateIsAccountRecoveryWithIDVAction(true));
    return 'AccountRecoveryAccessToEmailChoice';
  } catch (error) {
    const screen = findRejectionScreen(error);
    if (!screen) {
      throw error;
    }
    return screen;
  }
}

export function* getCurpExistsForAccountRecoveryWithIDV() {
  yield* call(clearToken);
  const curp = yield* select(getCurp);
  yield* requestForScreen(
    'PhoneRecoveryCurpEntry',
    () => checkCurp(curp),
    routeName => navigate({routeName}),
  );
}

/** Sends a code by e-mail to users who have lost their phone but know their PIN. */
export function* startNewPhoneRecoveryFlow() {
  const curp = yield* select(getCurp);
  const pin = yield* select(getCurrentPin);
  if (!curp || !pin) {
    throw new InvalidApplicationStateError('Invalid account recovery details');
  }
  const outcome = yield* requestForScreen(
    'PhoneRecoveryPinEntry',
    () => requireResponse(api.startRecoveryPhoneFlow, {curp, pin}),
    function* ({phone}) {
      yield* put(updatePhoneNumber(phone));
      yield* put(actions.updateEmailVerificationCodeAction(''));
      navigate({routeName: 'AccountRecoveryEmail'});
    },
  );
  if (outcome === 'FAILED') {
    yield* put(updatePin(''));
  }
}

export function* authenticateEmailCode() {
  const code = yield* select(getEmailVerificationCode);
  yield* withPhoneNumber(
    'AccountRecoveryEmail',
    phoneNumber => requireResponse(api.recoverAccountWithCode, phoneNumber, code),
    function* (response) {
      yield* storeToken('ACCOUNT_RECOVERY', response);
      // Clear the old number, because the next screen asks for the new one.
      yield* put(updatePhoneNumber(''));
      yield* put(emitAnalyticEventAction({name: 'RECOVERY_PHONE_ROUTE_AUTHENTICATED'}));
      replaceScreen('AccountRecoveryNewPhoneEntry');
    },
  );
}

export function* createVerificationCodeAccountRecovery() {
  yield* withPhoneNumber(
    'AccountRecoveryNewPhoneEntry',
    phoneNumber => apiSaga(api.createVerificationCodeForAccountRecovery, phoneNumber),
    function* () {
      yield* call(handleCodeSent);
      navigate({
        routeName: 'AccountRecoveryNewPhoneVerification',
        params: {phoneNumber: yield* select(getPhoneNumberDisplay)},
      });
    },
  );
}

/** Sends the code to the back end, which then replaces the phone number, and signs the user in. */
export function* verifyCodeAccountRecovery() {
  const code = yield* select(getVerificationCode);
  const phoneNumber = yield* call(requirePhoneNumber);
  yield* finishForScreen('AccountRecoveryNewPhoneVerification', function* () {
    const response = yield* requireResponse(
      api.confirmVerificationCodeForAccountRecovery,
      phoneNumber,
      code,
    );
    yield* storeToken('ACCOUNT_RECOVERY', response);
    if (yield* select(getIsNewRecoveryFlow)) {
      yield* call(submitAccountRecoveryLogin);
    } else {
      replaceScreen('AccountRecoveryPinLogin');
    }
  });
}

/** Signs in with the PIN. If the PIN from the start of the recovery is rejected, the user types it again. */
export function* submitAccountRecoveryLogin() {
  const pin = yield* select(getPinCode);
  const isPinFromBeginning = yield* select(getIsNewRecoveryFlow);
  const isSignedIn = yield* finishForScreen('AccountRecoveryPinLogin', function* () {
    const response = yield* requireResponse(api.accountRecoveryLogin, pin);
    // The user has just entered the PIN, so the app needn't be unlocked with it.
    yield* put(verifiedLockScreenPin());
    yield* call(openSession, response);
  });
  if (isSignedIn) {
    return;
  }
  yield* put(loginError());
  if (isPinFromBeginning) {
    yield* put(actions.updateRecoveryFlowAction(false));
    replaceScreen('AccountRecoveryPinLogin');
  }
}
