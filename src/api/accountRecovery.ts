import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  ACCOUNT_RECOVERY_DRAFT_CREDENTIALS,
  ACCOUNT_RECOVERY_GET_ROKEN_FROM_LOGIN,
  ACCOUNT_RECOVERY_LOGIN,
  ACCOUNT_RECOVERY_VERIFICATION_CODE,
  ACCOUNT_RECOVERY_VERIFICATION_CODE_CONFIRM,
  ACCOUNT_RECOVERY_VERIFICATION_CODE_CONFIRM_V2,
  ACCOUNT_RECOVERY_VERIFICATION_CODE_V2,
  CONFIRM_ACCOUNT_RECOVERY,
  RECOVERY_CODE,
  RECOVERY_START,
  RESET_PIN,
  START_NEW_PHONE_RECOVERY,
  urlOf,
} from '#/api/endpoints';
import {
  authResponse,
  curpRecoveryResponse,
  phoneRecoveryStart,
  recoveryStart,
} from '#/api/responseDefaults';
import type {DraftCredentials, PhoneRecoveryRequest} from '#/api/types/accountRecovery';
import type {PhoneNumber} from '#/api/types/session';

export const startRecoveryFlow = () =>
  withDefaults(
    recoveryStart,
    TavuApiClient.post(RECOVERY_START, undefined, 'RECOVERY_START_REQUEST'),
  );

export const authenticateWithCode = (code: string) =>
  withDefaults(authResponse, TavuApiClient.get(RECOVERY_CODE, {code}, 'RECOVERY_CODE_REQUEST'));

export const resetPin = (newPin: string) =>
  withDefaults(authResponse, TavuApiClient.put(RESET_PIN, {newPin}, 'RECOVERY_PIN_REQUEST'));

export const startRecoveryPhoneFlow = (request: PhoneRecoveryRequest) =>
  withDefaults(
    phoneRecoveryStart,
    TavuApiClient.post(START_NEW_PHONE_RECOVERY, request, 'RECOVERY_START_ACCOUNT_RECOVERY'),
  );

export const recoverAccountWithCode = (phoneNumber: PhoneNumber, code: string) =>
  withDefaults(
    authResponse,
    TavuApiClient.put(CONFIRM_ACCOUNT_RECOVERY, {phoneNumber, code}, 'RECOVERY_EMAIL_VERIFICATION'),
  );

const sendCodeTo = (url: string) => (phoneNumber: PhoneNumber) =>
  TavuApiClient.post(url, {phoneNumber}, 'RECOVERY_NEW_PHONE_ENTRY');

export const createVerificationCodeForAccountRecovery = sendCodeTo(
  ACCOUNT_RECOVERY_VERIFICATION_CODE,
);
export const createVerificationCodeForAccountRecoveryV2 = sendCodeTo(
  ACCOUNT_RECOVERY_VERIFICATION_CODE_V2,
);

const confirmCodeAt = (url: string) => (phoneNumber: PhoneNumber, code: string) =>
  withDefaults(
    authResponse,
    TavuApiClient.put(url, {phoneNumber, code}, 'RECOVERY_NEW_PHONE_CODE_VERIFICATION'),
  );

export const confirmVerificationCodeForAccountRecovery = confirmCodeAt(
  ACCOUNT_RECOVERY_VERIFICATION_CODE_CONFIRM,
);
export const confirmVerificationCodeForAccountRecoveryV2 = confirmCodeAt(
  ACCOUNT_RECOVERY_VERIFICATION_CODE_CONFIRM_V2,
);

export const getValidAccountRecoveryTokenFromLogin = () =>
  withDefaults(
    authResponse,
    TavuApiClient.get(
      ACCOUNT_RECOVERY_GET_ROKEN_FROM_LOGIN,
      undefined,
      'RECOVERY_GET_RECOVERY_TOKEN_FROM_LOGIN',
    ),
  );

export const accountRecoveryLogin = (pin: string) =>
  withDefaults(
    authResponse,
    shortTimeout.post(ACCOUNT_RECOVERY_LOGIN, {pin}, 'RECOVERY_NEW_PHONE_PIN_ENTRY'),
  );

export const getCurpExistsForAccountRecoveryV2 = (curp: string) =>
  withDefaults(curpRecoveryResponse, TavuApiClient.get(urlOf`recovery/curp/${curp}/exists`));

export const draftAccountRecoveryCredentials = (credentials: DraftCredentials) =>
  TavuApiClient.post(ACCOUNT_RECOVERY_DRAFT_CREDENTIALS, credentials, 'RECOVERY_DRAFT_CREDENTIALS');
