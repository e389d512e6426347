import type {ApiResponse} from '#/api/response';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import {type TranslationKey, translate} from '#/localisation/i18n';

/** The JSON body with which the back end rejects a request. */
export interface ErrorDetails {
  message?: string | null;
  [member: string]: unknown;
}

const toText = (value: unknown) => (typeof value === 'string' ? value : '');

/** A failed request to the back end. `getMessage` returns the text for the user. */
export class ApiError extends Error {
  constructor(
    message: string,
    /** Whether a retry may succeed. */
    readonly canRetry: boolean,
    readonly response?: ApiResponse,
    readonly details?: ErrorDetails,
    private readonly fallbackKey: TranslationKey = 'ui_error',
  ) {
    super(message);
  }

  getServerMessage = (): string | null => toText(this.details?.message) || null;

  getMessage = (): string => this.getServerMessage() ?? translate(this.fallbackKey);
}

/**
 * Creates an error class for requests that the back end has rejected. Its errors contain the response's body.
 */
const createRefusalClass = (message: string, fallbackKey?: TranslationKey) =>
  class extends ApiError {
    constructor(response?: ApiResponse, details?: ErrorDetails) {
      super(message, false, response, details, fallbackKey);
    }
  };

/** Creates an error class for failures after which a retry may succeed, such as a timeout. */
const createFailureClass = (message: string, fallbackKey: TranslationKey) =>
  class extends ApiError {
    constructor(response?: ApiResponse) {
      super(message, true, response, undefined, fallbackKey);
    }
  };

export class BadInputError extends createRefusalClass(
  'Bad input error',
  'ui_internal_server_error',
) {}
export class UnauthenticatedError extends createRefusalClass(
  'Authentication required',
  'ui_unathenticated_error',
) {}
export class InternalServerError extends createFailureClass(
  'Internal server error',
  'ui_internal_server_error',
) {}
export class NoResponseError extends createFailureClass(
  'No response received from server',
  'ui_network_error',
) {}
export class GenericError extends createRefusalClass('Unknown API error') {}
/** Thrown if a gateway responds because the back end is overloaded or under maintenance. */
export class UnavailableError extends createFailureClass(
  'Back end unavailable',
  'ui_internal_server_error',
) {}
/** Thrown if a response can't be parsed or lacks required properties. Also stands for bugs in the app. */
export class UnexpectedError extends createFailureClass('Unexpected error', 'generic_error') {}
export class FraudError extends createRefusalClass('Fraud error') {}

/** The loan rejection reasons that the app handles. */
const LoanRejectionReason = {
  TXN_MODEL_BLOCKING_ACTION_REQUIRED: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED',
} as const;

/** Whether the user can still get a rejected loan by entering a code or waiting. */
export const isBlockingActionRequired = ({details}: ApiError): boolean =>
  details?.loanRejectionReason === LoanRejectionReason.TXN_MODEL_BLOCKING_ACTION_REQUIRED;

export class LoanRejectionError extends createRefusalClass('Loan rejection error') {}
export class IdentityNotVerified extends createRefusalClass('Identity Not Verified') {}
export class AccountInterventionError extends createRefusalClass('Account intervened') {}
export class BlockedAccountError extends createRefusalClass('Account blocked') {}
export class TooManyAccountRecoveryIDVAttemptsError extends createRefusalClass(
  'Too many account recovery IDV attempts',
) {}
export class AccountRecoveryIDVProcessingError extends createRefusalClass(
  'Identity verification for account recovery still in process',
) {}
export class AccountLocked extends createRefusalClass('Account locked') {}
export class CurpExistsError extends createRefusalClass('CURP exists error') {}
export class LoanApplicationNotFoundError extends createRefusalClass(
  'The loan application des not have an active state',
) {}
export class LoanApplicationError extends createRefusalClass(
  'The user does not have a loan application',
) {}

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

export class AccountLimitExceededError extends ApiError {
  readonly canVerify: boolean;
  readonly userUuid: string;

  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super(toText(details?.message), false, response, details);
    this.canVerify = Boolean(details?.canVerifyIdentity);
    this.userUuid = toText(details?.userUuid);
  }
}

export class SignupBlockedError extends ApiError {
  readonly signupBlocked: boolean;

  constructor(response?: ApiResponse, details?: ErrorDetails) {
    super(toText(details?.message), false, response, details);
    this.signupBlocked = Boolean(details?.signupBlocked);
  }
}

/** Whether the back end has rejected the request, so that a retry is pointless. */
export const isRefusal = (error: unknown): error is ApiError =>
  error instanceof ApiError && !error.canRetry;

/** Whether the response may come from a gateway in front of the back end. Only a gateway sends HTML. */
const isFromGateway = ({status, text}: ApiResponse): boolean => status >= 500 || /^\s*</.test(text);

/**
 * Whether the back end may have processed a failed request. This is false only if the back end itself has
 * rejected the request.
 */
export const isOutcomeUnknown = ({canRetry, response}: ApiError): boolean =>
  canRetry || (response !== undefined && isFromGateway(response));

/** Statuses that are about the user or the timing, so they don't say whether the requested item exists. */
const STATUSES_UNRELATED_TO_ITEM = [401, 403, 408, 409, 429];

/** Whether the back end has responded that the requested item doesn't exist. */
export const isNotFound = (error: unknown): boolean =>
  error instanceof ApiError &&
  !isOutcomeUnknown(error) &&
  !STATUSES_UNRELATED_TO_ITEM.includes(error.response?.status ?? 0);
