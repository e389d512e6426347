import * as api from '#/api/accountRecovery';
import {isRefusal} from '#/api/errors';
import {apiSaga, requireResponse} from '#/api/requests';
import type {DraftCredentials} from '#/api/types/accountRecovery';
import type {AuthResponse, PhoneNumber} from '#/api/types/session';
import {call, delay, put, race, type SagaGenerator, select, take} from '#/core/effects';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {navigate, openBelowNextScreen} from '#/core/navigation';
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {getAuthAction} from '#/session/auth/selectors';
import {setErrorMessage} from '#/session/signed-out/actions';
import {getVerificationCode} from '../phone-verification/selectors';
import {draftCredentialsAction} from '../pin-login/actions';
import {requestForScreen} from '../requestForScreen';
import {updateIsAccountRecoveryWithIDVAction} from './actions';
import {getNewEmail, getNewPhoneNumber, getNewPin} from './selectors';
import {handleCodeSent, storeToken} from './steps';

/** How long to wait after a phone number was confirmed, because the back end needs time to register it. */
const CONFIRMATION_MS = 2000;

/**
 * The length of a complete number: "+52" and ten digits. If the user types none, the field only contains
 * "+52".
 */
const PHONE_NUMBER_LENGTH = 13;

function* requireNewPhoneNumber(): SagaGenerator<PhoneNumber> {
  const number = yield* select(getNewPhoneNumber);
  if (!number) {
    throw new InvalidApplicationStateError('Invalid null phone number');
  }
  return {number, countryIso2: 'MX'};
}

export function* createVerificationCodeAccountRecoveryV2() {
  const phoneNumber = yield* call(requireNewPhoneNumber);
  yield* requestForScreen(
    'AccountRecoveryUpdateCredentialsScreen',
    () => apiSaga(api.createVerificationCodeForAccountRecoveryV2, phoneNumber),
    function* () {
      yield* call(handleCodeSent);
      navigate({routeName: 'AccountRecoveryNewPhoneVerificationV2'});
    },
  );
}

export function* verifyCodeAccountRecoveryV2() {
  const phoneNumber = yield* call(requireNewPhoneNumber);
  const code = yield* select(getVerificationCode);
  yield* requestForScreen(
    'AccountRecoveryNewPhoneVerificationV2',
    () => requireResponse(api.confirmVerificationCodeForAccountRecoveryV2, phoneNumber, code),
    draftWithNewPhone,
  );
}

function* draftWithNewPhone(response: AuthResponse) {
  yield* storeToken('ACCOUNT_RECOVERY', response);
  yield* put(updateIsAccountRecoveryWithIDVAction(true));
  const {hasLeft} = yield* race({isOver: delay(CONFIRMATION_MS), hasLeft: call(untilScreenLeft)});
  if (!hasLeft) {
    yield* call(draftCredentials);
  }
}

function* fetchRecoveryToken() {
  const response = yield* requireResponse(api.getValidAccountRecoveryTokenFromLogin);
  yield* storeToken('ACCOUNT_RECOVERY', response);
}

/**
 * For users who keep their phone number: requests the recovery token while they fill in the form. If it
 * hasn't arrived when they submit the form, `sendDraft` requests another token.
 */
export function* getAccountRecoveryValidToken() {
  try {
    yield* race({
      token: call(fetchRecoveryToken),
      hasLeft: call(untilScreenLeft),
      hasConfirmed: take(draftCredentialsAction),
    });
  } catch (error) {
    if (isRefusal(error)) {
      const errorMessage = error.getMessage();
      yield* put(setErrorMessage({screen: 'AccountRecoveryUpdateCredentialsScreen', errorMessage}));
    }
  }
}

function* readDraft(): SagaGenerator<DraftCredentials> {
  const phoneNumber = yield* select(getNewPhoneNumber);
  return {
    newPin: yield* select(getNewPin),
    newEmail: yield* select(getNewEmail),
    newPhoneNumber: phoneNumber && phoneNumber.length >= PHONE_NUMBER_LENGTH ? phoneNumber : null,
  };
}

function* sendDraft() {
  if ((yield* select(getAuthAction)) !== 'ACCOUNT_RECOVERY') {
    yield* call(fetchRecoveryToken);
  }
  yield* apiSaga(api.draftAccountRecoveryCredentials, yield* call(readDraft));
}

/** Sends the new credentials. They become valid once the user's identity is verified. */
export function* draftCredentials() {
  const outcome = yield* requestForScreen(
    'AccountRecoveryUpdateCredentialsScreen',
    sendDraft,
    () => {
      openBelowNextScreen('AccountRecoveryUpdateCredentialsScreen');
      navigate({routeName: 'AccountRecoveryINEVerification'});
    },
  );
  if (outcome === 'FAILED') {
    navigate({routeName: 'AccountRecoveryUpdateCredentialsScreen'});
  }
}
