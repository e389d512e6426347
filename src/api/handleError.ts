import {
  AccountInterventionError,
  AccountLimitExceededError,
  AccountLocked,
  AccountRecoveryIDVProcessingError,
  type ApiError,
  BadInputError,
  BlockedAccountError,
  CurpExistsError,
  type ErrorDetails,
  ForceUpgradeError,
  FraudError,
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
import {accountLimitExceededError, forceUpgrade, fraud, unauthenticated} from '#/api/gateActions';
import type {ApiResponse} from '#/api/response';
import {storeReference} from '#/core/storeReference';

/** Kinds of 403, by the flag in the body that identifies them. The first match wins. */
const FORBIDDEN = [
  ['signupBlocked', SignupBlockedError],
  ['loanRejectionReason', LoanRejectionError],
  ['identityStatus', IdentityNotVerified],
  ['secondLoanIntervention', AccountInterventionError],
  ['blockReason', BlockedAccountError],
  ['recoveryAttempts', TooManyAccountRecoveryIDVAttemptsError],
  ['isAccountRecoveryIDVProcessing', AccountRecoveryIDVProcessingError],
] as const;

/** The address is not logged: for an account recovery it contains a CURP. */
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
 * Turns a refused call into the matching error. If a gate screen takes over, the gate is raised and
 * the error is returned instead of thrown. A refused token only ends the session if it is still the
 * current one (`isTokenHeld`).
 */
export function handleError(
  response: ApiResponse,
  request: string,
  isTokenHeld: boolean,
): ApiError {
  const details = readErrorDetails(response, request);
  switch (response.status) {
    case 0:
      throw new NoResponseError(response);
    case 400: {
      if (details?.shouldForceUpgrade) {
        const error = new ForceUpgradeError(response, details);
        storeReference.dispatch(forceUpgrade(error));
        return error;
      }
      if (details?.exceededLimit) {
        const error = new AccountLimitExceededError(response, details);
        storeReference.dispatch(accountLimitExceededError(error));
        return error;
      }
      throw new BadInputError(response, details);
    }
    case 401:
      if (isTokenHeld) {
        storeReference.dispatch(unauthenticated());
      }
      throw new UnauthenticatedError(response, details);
    case 403: {
      if (!details) {
        return new GenericError(response);
      }
      if (details.fraud) {
        const error = new FraudError(response, details);
        storeReference.dispatch(fraud(error));
        return error;
      }
      const refusal = FORBIDDEN.find(([flag]) => details[flag]);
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
