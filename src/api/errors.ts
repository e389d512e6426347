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
    private readonly fallbackKey: TranslationKey = 'request_refused',
  ) {
    super(message);
  }

  getServerMessage = (): string | null => textOf(this.details?.message) || null;

  getMessage = (): string => this.getServerMessage() ?? translate(this.fallbackKey);
}

/** An error that keeps the body of the refusal. Its message is the same for all of its class. */
const refusal = (message: string, fallbackKey?: TranslationKey) =>
  class extends ApiError {
    constructor(response?: ApiResponse, details?: ErrorDetails) {
      super(message, false, response, details, fallbackKey);
    }
  };

/** A failure without a body. The same call may succeed later. */
const failure = (message: string, fallbackKey: TranslationKey) =>
  class extends ApiError {
    constructor(response?: ApiResponse) {
      super(message, true, response, undefined, fallbackKey);
    }
  };

export class BadInputError extends refusal('Bad input error', 'ui_internal_server_error') {}
export class UnauthenticatedError extends refusal(
  'Authentication required',
  'ui_unathenticated_error',
) {}
export class InternalServerError extends failure(
  'Internal server error',
  'ui_internal_server_error',
) {}
export class NoResponseError extends failure(
  'No response received from server',
  'ui_network_error',
) {}
export class GenericError extends refusal('Unknown API error') {}
/** Comes from the proxy while the back end is overloaded or under maintenance. */
export class UnavailableError extends GenericError {
  readonly canRetry = true;
  getMessage = (): string => translate('service_unavailable');
}
/** An answer that can't be read or lacks what is needed, or a fault of the app itself. */
export class UnexpectedError extends failure('Unexpected error', 'generic_error') {}
export class FraudError extends refusal('Fraud error') {}

/** Why the back end refuses a loan, where the app has an answer to it. */
const LoanRejectionReason = {
  TXN_MODEL_BLOCKING_ACTION_REQUIRED: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED',
} as const;

/** Whether a loan is only refused until the person has entered a code, or waited. */
export const isBlockingActionRequired = ({details}: ApiError): boolean =>
  details?.loanRejectionReason === LoanRejectionReason.TXN_MODEL_BLOCKING_ACTION_REQUIRED;

export class LoanRejectionError extends refusal('Loan rejection error') {
  /** Only who is still there is asked for the code at once. */
  getMessage = (): string =>
    this.getServerMessage() ??
    translate(isBlockingActionRequired(this) ? 'request_lacks_step' : 'request_refused');
}
export class IdentityNotVerified extends refusal('Identity Not Verified') {}
export class AccountInterventionError extends refusal('Account intervened') {}
export class BlockedAccountError extends refusal('Account blocked') {}
export class TooManyAccountRecoveryIDVAttemptsError extends refusal(
  'Too many account recovery IDV attempts',
) {}
export class AccountRecoveryIDVProcessingError extends refusal(
  'Identity verification for account recovery still in process',
) {}
export class AccountLocked extends refusal('Account locked') {}
export class CurpExistsError extends refusal('CURP exists error') {}
export class LoanApplicationNotFoundError extends refusal(
  'The loan application des not have an active state',
) {}
export class LoanApplicationError extends refusal('The user does not have a loan application') {}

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

/** The back end has refused the request: the same one again would be refused too. */
export const isRefusal = (error: unknown): error is ApiError =>
  error instanceof ApiError && !error.canRetry;

/** The back end writes a record or nothing. A page comes from a gateway on the way to it. */
const isWrittenByBackEnd = ({text}: ApiResponse): boolean => /^\s*(\{|$)/.test(text);

/**
 * Whether a failed request may have been carried out all the same. It wasn't if the back end itself
 * has refused it. A gateway doesn't know.
 */
export const isOutcomeUnknown = ({canRetry, response}: ApiError): boolean =>
  canRetry || (response !== undefined && !isWrittenByBackEnd(response));

/** These speak of who asks, when or how often, and not of what was asked for. */
const ABOUT_THE_CALLER = [401, 403, 408, 409, 429];

/** The back end answers clearly, and not with what was asked for: there is no such thing. */
export const isMissing = (error: unknown): boolean =>
  error instanceof ApiError &&
  !isOutcomeUnknown(error) &&
  !ABOUT_THE_CALLER.includes(error.response?.status ?? 0);
