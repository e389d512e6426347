import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  CHECK_CURP_EXISTS,
  CREATE_DEVICE_CHALLENGE,
  GENERATE_CURP,
  GET_SIGNUP_FLOW_TYPE,
  SIGNUP,
  UNDERWRITING_APPLICATION_STATE,
  VALIDATE_CURP,
  VERIFY_DEVICE,
} from '#/api/endpoints';
import {curpProposal, deviceChallenge, signupResponse} from '#/api/responseDefaults';
import type {
  CurpDetails,
  DeviceVerificationRequest,
  SignupFlowTypeResponse,
  SignupRequest,
  UnderwritingStateResponse,
  ValidatedCurp,
} from '#/api/types/signup';

export const getSignupFlowType = () =>
  TavuApiClient.get<SignupFlowTypeResponse>(GET_SIGNUP_FLOW_TYPE);

export const createDeviceChallenge = () =>
  withDefaults(deviceChallenge, shortTimeout.post(CREATE_DEVICE_CHALLENGE));

/** Sends the result of the device check. Fails if the back end rejects the device. */
export const verifyDevice = (request: DeviceVerificationRequest) =>
  shortTimeout.post(VERIFY_DEVICE, request);

export const validateCurp = (curp: string) =>
  TavuApiClient.get<ValidatedCurp>(VALIDATE_CURP, {curp}, 'CURP_VALIDATE_REQUEST_V3');

/** No screen uses this request yet, because `validateCurp` also rejects a CURP that has an account. */
export const checkCurpExists = (curp: string) =>
  TavuApiClient.get(CHECK_CURP_EXISTS, {curp}, 'CHECK_CURP_EXISTS');

export const getGeneratedCurpResponse = (details: CurpDetails) =>
  withDefaults(curpProposal, TavuApiClient.post(GENERATE_CURP, details));

export const signup = (request: SignupRequest) =>
  withDefaults(signupResponse, TavuApiClient.post(SIGNUP, request, 'SIGNUP_REQUEST'));

export const getUnderwritingState = () =>
  TavuApiClient.get<UnderwritingStateResponse>(
    UNDERWRITING_APPLICATION_STATE,
    {},
    'GET_UNDERWRITING_STATE',
  );
