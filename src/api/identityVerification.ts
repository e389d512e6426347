import {withDefaults} from '#/api/applyDefaults';
import {TavuApiClient} from '#/api/client';
import {
  GET_SOCURE_SDK_KEY,
  GET_USER_VERIFICATION_STATUS,
  makeUrlId,
  ONFIDO_APPLICANT,
  ONFIDO_APPLICANT_FOR_ACCOUNT_RECOVERY,
  ONFIDO_CHECK,
  ONFIDO_CHECK_FOR_ACCOUNT_RECOVERY,
} from '#/api/endpoints';
import {onfidoApplicant, socureKey} from '#/api/responseDefaults';
import type {UserVerificationStatus} from '#/api/types/identityVerification';

const createApplicantAt = (url: string) => () =>
  withDefaults(onfidoApplicant, TavuApiClient.post(url, undefined, 'ONFIDO_APPLICANT_REQUEST'));

export const createOnfidoApplicant = createApplicantAt(ONFIDO_APPLICANT);
export const createOnfidoApplicantForAccountRecovery = createApplicantAt(
  ONFIDO_APPLICANT_FOR_ACCOUNT_RECOVERY,
);

export const createOnfidoCheck = () =>
  TavuApiClient.post(ONFIDO_CHECK, undefined, 'ONFIDO_CHECK_REQUEST');

export const createOnfidoCheckForAccountRecovery = () =>
  TavuApiClient.post(ONFIDO_CHECK_FOR_ACCOUNT_RECOVERY, undefined, 'ONFIDO_CHECK_REQUEST');

export const postSocureVerification = (documentUuid: string) =>
  TavuApiClient.post(
    makeUrlId('socure/start-verification', documentUuid),
    {documentUuid},
    'SOCURE_VERIFICATION_REQUEST',
  );

export const getSocureSdkKey = () =>
  withDefaults(
    socureKey,
    TavuApiClient.get(GET_SOCURE_SDK_KEY, undefined, 'SOCURE_GET_SDK_KEY_REQUEST'),
  );

export const getUserVerificationStatus = () =>
  TavuApiClient.post<UserVerificationStatus>(GET_USER_VERIFICATION_STATUS);
