import {
  AccountInterventionError,
  AccountLocked,
  AccountRecoveryIDVProcessingError,
  type ApiError,
  BadInputError,
  BlockedAccountError,
  CurpExistsError,
  type ErrorDetails,
  GenericError,
  IdentityNotVerified,
  InternalServerError,
  LoanRejectionError,
  NoResponseError,
  SignupBlockedError,
  TooManyAccountRecoveryIDVAttemptsError,
  UnauthenticatedError,
  UnavailableError,
} from '#/api/errors';
import {unauthenticated} from '#/api/gateActions';
import {openGate} from '#/api/gates';
import type {ApiResponse} from '#/api/response';
import {storeReference} from '#/core/storeReference';

/** The errors for responses with the status 403, by a property of the body. The first match is thrown. */
const FORBIDDEN_ERRORS = [
  ['signupBlocked', SignupBlockedError],
  ['loanRejectionReason', LoanRejectionError],
  ['identityStatus', IdentityNotVerified],
  ['secondLoanIntervention', AccountInterventionError],
  ['blockReason', BlockedAccountError],
  ['recoveryAttempts', TooManyAccountRecoveryIDVAttemptsError],
  ['isAccountRecoveryIDVProcessing', AccountRecoveryIDVProcessingError],
] as const;

/** Parses the body of a failed response. Doesn't log the URL, because it may contain the user's CURP. */
function readErrorDetails(response: ApiResponse, request: string): ErrorDetails | undefined {
  if (!response.text) {
    return undefined;
  }
  try {
    return JSON.parse(response.text) ?? undefined;
  } catch {
    console.warn(`Error response body is invalid JSON: ${request} ${response.status}`);
    return undefined;
  }
}

/**
 * Throws the error that matches a failed response. Two kinds of errors are returned instead: those that open
 * a gate, and a 403 without a JSON body. `canEndSession` is false if a 401 says nothing about the current
 * session, for example because the app already uses another token.
 */
export function handleError(
  response: ApiResponse,
  request: string,
  canEndSession: boolean,
): ApiError {
  const details = readErrorDetails(response, request);
  const gateError = openGate(response, details);
  if (gateError) {
    return gateError;
  }
  switch (response.status) {
    case 0:
      throw new NoResponseError(response);
    case 400:
      throw new BadInputError(response, details);
    case 401: {
      const error = new UnauthenticatedError(response, details);
      if (canEndSession) {
        storeReference.dispatch(unauthenticated(error.getMessage()));
      }
      throw error;
    }
    case 403: {
      if (!details) {
        return new GenericError(response);
      }
      const refusal = FORBIDDEN_ERRORS.find(([flag]) => details[flag]);
      throw refusal ? new refusal[1](response, details) : new AccountLocked(response, details);
    }
    case 409:
      throw new CurpExistsError(response, details);
    case 500:
      throw new InternalServerError(response);
    case 502:
    case 503:
    case 504:
      throw new UnavailableError(response);
    default:
      throw new GenericError(response, details);
  }
}
