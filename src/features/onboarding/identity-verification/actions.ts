import {createAction} from '@reduxjs/toolkit';
import type {
  OnfidoApplicant,
  SocureKey,
  UserVerificationStatus,
} from '#/api/types/identityVerification';

/** Fetches the credentials for Onfido, a service that captures and checks identity documents. */
export const createOnfidoApplicant = createAction('kyc/CREATE_ON_FIDO_APPLICANT');
export const createOnfidoApplicantForAccountRecovery = createAction(
  'kyc/CREATE_ON_FIDO_APPLICANT_FOR_ACCOUNT_RECOVERY',
);
/** Fetches the credentials for Socure, an alternative to Onfido. */
export const getSocureKey = createAction('kyc/GET_SOCURE_KEY');
/** Requests a check of the documents that were captured with Onfido, and continues with the next step. */
export const createOnfidoChecks = createAction('kyc/CREATE_ON_FIDO_CHECKS');
export const createOnfidoChecksForAccountRecovery = createAction(
  'kyc/CREATE_ON_FIDO_CHECKS_FOR_ACCOUNT_RECOVERY',
);
/** Requests a check of the document that was captured with Socure. The payload is the document's uuid. */
export const startSocureVerification = createAction<string>('kyc/START_SOCURE_VERIFICATION');
/** The back end has received the captured documents, and needs some seconds to check them. */
export const finishIdentityVerification = createAction('kyc/FINISH_IDENTITY_VERIFICATION');

export const setFreezeVerification = createAction<boolean>('kyc/SET_FREEZE_VERIFICATION');
export const setOnfidoState = createAction<OnfidoApplicant | null>('kyc/SET_ONFIDO_STATE');
export const setSocureState = createAction<SocureKey | null>('kyc/SET_SOCURE_STATE');
export const startBlockingNetworkRequestAction = createAction('kyc/START_BLOCKING_NETWORK_REQUEST');
export const finishBlockingNetworkRequestAction = createAction(
  'kyc/FINISH_BLOCKING_NETWORK_REQUEST',
);
export const setUpdatePostMarketplaceSignupPath = createAction<boolean>(
  'kyc/UPDATE_POST_MARKETPLACE_SIGNUP_PATH',
);
export const setUpdateIdVerificationStatus = createAction<UserVerificationStatus | null>(
  'kyc/UPDATE_ID_VERIFICATION_STATUS',
);
/** The payload is the index of the completed step. */
export const stepCompleted = createAction<number>('kyc/STEP_COMPLETED');
export const setErrorMessage = createAction<string>('kyc/SET_ERROR_MESSASGE');
export const removeErrorMessage = createAction('kyc/REMOVE_ERROR_MESSASGE');
