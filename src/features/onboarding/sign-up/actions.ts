import {createAction} from '@reduxjs/toolkit';
import type {ApiError, SignupBlockedError} from '#/api/errors';
import type {LoanApplicationState, PhoneNumber} from '#/api/types/session';
import type {CurpDetails, GeneratedCurp, ValidatedCurp} from '#/api/types/signup';
import type {navigate} from '#/core/navigation';

/** A new user has verified this phone number. Clears what was typed for an earlier sign-up. */
export const startedSignup = createAction<PhoneNumber | null>('signup/STARTED');
/** Submits the current screen of the sign-up. `advanceToNext` checks it and opens the next one. */
export const submitSignupStep = createAction('signup/SUBMIT_STEP');
export const startSignupRequest = createAction('signup/START_SIGNUP_REQUEST');
export const signupRequestError = createAction<ApiError>('signup/REQUEST_ERROR');
export const signupBlockedError = createAction<SignupBlockedError>('signup/SIGUNP_BLOCKED_ERROR');
export const startBlockingNetworkRequestSignup = createAction('signup/NETWORK_REQUEST_START');
export const finishBlockingNetworkRequestSignup = createAction('signup/NETWORK_REQUEST_FINISH');

export const getFlowType = createAction('signup/GET_FLOW_TYPE');
export const updateFlowType = createAction<string>('signup/UPDATE_FLOW_TYPE');
export const getUnderwritingStatus = createAction('signup/GET_UNDERWRITING_STATUS');
/**
 * Determines whether `ApplicationRejection` has a title. Nothing dispatches this action yet, so it always has
 * one.
 */
export const updateApprovedState = createAction<boolean>('signup/UPDATE_APPROVED_STATE');

export const updateFirstName = createAction<string | undefined>('signup/UPDATE_FIRST_NAME');
export const updatePaternalLastName = createAction<string | undefined>(
  'signup/UPDATE_PATERNAL_LAST_NAME',
);
export const updateMaternalLastName = createAction<string | undefined>(
  'signup/UPDATE_MATERNAL_LAST_NAME',
);
export const updateEmailAddress = createAction<string>('signup/UPDATE_EMAIL');
export const updateOccupation = createAction<string>('signup/UPDATE_OCCUPATION');
export const updateIncome = createAction<number>('signup/UPDATE_INCOME');
/** No screen asks for the country of birth yet, so the sign-up request contains an empty one. */
export const updateBirthCountry = createAction<string>('signup/UPDATE_BIRTH_COUNTRY');

export const updatedFirstPin = createAction<string>('signup/UPDATED_FIRST_PIN');
export const updatedSecondPin = createAction<string>('signup/UPDATED_SECOND_PIN');
/** Clears the new PIN and its repetition. */
export const invalidPinEntry = createAction('signup/INVALID_PIN_ENTRY');

export const updateCurp = createAction<string>('signup/UPDATE_CURP');
export const updateCurpDetailsPayload = createAction<CurpDetails>('signup/UPDATE_CURP_DETAILS');
export const getGenerateCurp = createAction<CurpDetails>('signup/GENERATE_CURP');
export const updateGeneratedCurpResponse = createAction<GeneratedCurp | null>(
  'signup/UPDATE_GENERATED_CURP_RESPONSE',
);
export const gotValidateCurpResponse = createAction<ValidatedCurp>(
  'signup/GOT_VALIDATE_CURP_RESPONSE',
);

/**
 * Opens the screen after the address. No screen dispatches this action yet, because `submitSignupStep` does
 * the same.
 */
export const fetchPostAddressCompletionRoute = createAction(
  'signup/GET_POST_ADDRESS_COMPLETION_ROUTE',
);

export const promptLocation = createAction('signup/PROMPT_LOCATION');
export const updateErrorMessage = createAction<string>('signup/UPDATE_ERROR_MESSAGE');
/** Asks for permission to send notifications. Opens the route in the payload, whatever the user decides. */
export const getNotificationsPermission = createAction<Parameters<typeof navigate>[0]>(
  'signup/GET_NOTIFICATIONS_PERMISSION',
);
export const getInstalledApps = createAction('signup/GET_INSTALLED_APPS');
export const updateInstalledApps = createAction<string>('signup/UPDATE_INSTALLED_APPS');

export const updateUnderwritingStatus = createAction<LoanApplicationState | undefined>(
  'signup/UPDATE_UNDERWRITING_STATUS',
);
export const getNotifications = createAction('signup/GET_NOTIFICATIONS');
