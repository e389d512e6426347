import {createAction} from '@reduxjs/toolkit';
import type {
  OnfidoApplicant,
  SocureKey,
  UserVerificationStatus,
} from '#/api/types/identityVerification';

// Requests: the saga answers them.
/** Fetches what the Onfido service is started with. */
export const createOnfidoApplicant = createAction('kyc/CREATE_ON_FIDO_APPLICANT');
export const createOnfidoApplicantForAccountRecovery = createAction(
  'kyc/CREATE_ON_FIDO_APPLICANT_FOR_ACCOUNT_RECOVERY',
);
/** Fetches what the Socure service is started with. */
export const getSocureKey = createAction('kyc/GET_SOCURE_KEY');
/** Requests a check of the capture, and continues to the next step. */
export const createOnfidoChecks = createAction('kyc/CREATE_ON_FIDO_CHECKS');
export const createOnfidoChecksForAccountRecovery = createAction(
  'kyc/CREATE_ON_FIDO_CHECKS_FOR_ACCOUNT_RECOVERY',
);
/** The same for Socure. The payload is the document's uuid. */
export const startSocureVerification = createAction<string>('kyc/START_SOCURE_VERIFICATION');
/** The back end has something to check, which takes a moment. */
export const finishIdentityVerification = createAction('kyc/FINISH_IDENTITY_VERIFICATION');

// What the slice keeps.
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
/** The payload is the step's place in the list, from 0. */
export const stepCompleted = createAction<number>('kyc/STEP_COMPLETED');
export const setErrorMessage = createAction<string>('kyc/SET_ERROR_MESSASGE');
export const removeErrorMessage = createAction('kyc/REMOVE_ERROR_MESSASGE');
