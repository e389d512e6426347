import type {ApiResponse} from '#/api/response';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {type TranslationKey, translate} from '#/localisation/i18n';

/** What the back end may say in the body of a refusal. */
export interface ErrorDetails {
  message?: string | null;
  [member: string]: unknown;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Every failure of a call to the back end. `getMessage` gives the text to show. */
export class ApiError extends Error {
  constructor(
    message: string,
    /** Whether the same call may succeed when it is made again. */
    readonly canRetry: boolean,
    readonly response?: ApiResponse,
    readonly details?: ErrorDetails,
    private readonly fallbackKey: TranslationKey = 'ui_error',
  ) {
    super(message);
  }

  getServerMessage = (): string | null => textOf(this.details?.message) || null;

  getMessage = (): string => this.getServerMessage() ?? translate(this.fallbackKey);
}

export class BadInputError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Bad input error', false, response, details, 'ui_internal_server_error');
  }
}

export class UnauthenticatedError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Authentication required', false, response, details, 'ui_unathenticated_error');
  }
}

export class InternalServerError extends ApiError {
  constructor(response?: ApiResponse) {
    super('Internal server error', true, response, undefined, 'ui_internal_server_error');
  }
}

export class NoResponseError extends ApiError {
  constructor(response?: ApiResponse) {
    super('No response received from server', true, response, undefined, 'ui_network_error');
  }
}

export class GenericError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Unknown API error', false, response, details);
  }
}

interface ForceUpgradeContent {
  updateUri: string;
  message: string;
  cta: string;
}

export class ForceUpgradeError extends ApiError {
  readonly updateUri: string;
  readonly cta: string;

  constructor(response?: ApiResponse, details?: ErrorDetails) {
    const content = details?.forceUpgradeContent as ForceUpgradeContent | undefined;
    if (!content) {
      throw new InvalidApplicationStateError('Force upgrade content must be set');
    }
    super(content.message, false, response, details);
    this.updateUri = content.updateUri;
    this.cta = content.cta;
  }
}

export class FraudError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Fraud error', false, response, details);
  }
}

export class AccountLimitExceededError extends ApiError {
  readonly canVerify: boolean;
  readonly userUuid: string;

  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super(textOf(details?.message), false, response, details);
    this.canVerify = Boolean(details?.canVerifyIdentity);
    this.userUuid = textOf(details?.userUuid);
  }
}

export class SignupBlockedError extends ApiError {
  readonly signupBlocked: boolean;

  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super(textOf(details?.message), false, response, details);
    this.signupBlocked = Boolean(details?.signupBlocked);
  }
}

export class LoanRejectionError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Loan rejection error', false, response, details);
  }
}

export class IdentityNotVerified extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Identity Not Verified', false, response, details);
  }
}

export class AccountInterventionError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Account intervened', false, response, details);
  }
}

export class BlockedAccountError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Account blocked', false, response, details);
  }
}

export class TooManyAccountRecoveryIDVAttemptsError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Too many account recovery IDV attempts', false, response, details);
  }
}

export class AccountRecoveryIDVProcessingError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Identity verification for account recovery still in process', false, response, details);
  }
}

export class AccountLocked extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('Account locked', false, response, details);
  }
}

export class CurpExistsError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('CURP exists error', false, response, details);
  }
}

export class LoanApplicationNotFoundError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('The loan application des not have an active state', false, response, details);
  }
}

export class LoanApplicationError extends ApiError {
  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super('The user does not have a loan application', false, response, details);
  }
}
