import {applyDefaults} from '#/api/applyDefaults';
import {SessionEnded} from '#/api/client';
import {ApiError, GenericError, isOutcomeUnknown, UnexpectedError} from '#/api/errors';
import {hasGateScreen} from '#/api/gates';
import type {ApiResponse} from '#/api/response';
import {call, cancel, put, type SagaGenerator} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {showAlert} from '#/platform/showAlert';

/*
 * How a feature's saga asks the back end:
 *
 *     function* getInbox() {
 *       yield* whileMarked(
 *         busyMark,
 *         () => keepAnswer(setInboxResponse, api.getInbox),
 *         error => put(inboxError(getErrorMessage(error))),
 *       );
 *     }
 *
 * `requireResponse` gives an answer that isn't kept as it comes, `apiSaga` serves where an empty one is
 * good, and `executeSaga` where an alert is the right way to tell of a failure. What changes something
 * is done by `carryOut` of `src/session`.
 */

const GAP_IN_LIST = /[[,]\s*null\s*[,\]]/;

const leaveOutGaps = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter(item => item !== null) : value;

/** Drops the null entries of lists, which the back end sends where it could not produce one. */
function readJson<Data>(text: string): Data {
  try {
    return JSON.parse(text, GAP_IN_LIST.test(text) ? leaveOutGaps : undefined);
  } catch {
    throw new UnexpectedError();
  }
}

/**
 * Makes one call and returns its JSON answer, or undefined when the content type is not exactly
 * "application/json". Throws for every refused call, including those that raised a gate.
 */
export async function doTavuApiRequest<Data>(
  request: () => Promise<ApiResponse<Data>>,
): Promise<Data | undefined> {
  const response = await request();
  if (!response.ok) {
    throw response.refusal ?? new GenericError(response);
  }
  if (response.contentType !== 'application/json') {
    return undefined;
  }
  const answer = readJson<Data>(response.text);
  const isRecord = typeof answer === 'object' && answer !== null;
  return isRecord && response.defaults
    ? (applyDefaults(answer, response.defaults) as Data)
    : answer;
}

/**
 * Makes one call from a saga: `const answer = yield* apiSaga(loginWithPinCode, pin)`.
 *
 * If the session ends first, the calling worker is cancelled: only its `finally` blocks still run.
 * So call this from workers only, never from the loop that starts them.
 */
export function* apiSaga<Values extends unknown[], Data>(
  operation: (...values: Values) => Promise<ApiResponse<Data>>,
  ...values: Values
): SagaGenerator<Data | undefined> {
  try {
    return (yield* call(doTavuApiRequest, () => operation(...values))) as Data | undefined;
  } catch (error) {
    if (error instanceof SessionEnded) {
      yield* cancel();
    }
    throw error;
  }
}

/** Like `apiSaga`, for answers that the app can't do without: an empty one is a retryable error. */
export function* requireResponse<Values extends unknown[], Data>(
  operation: (...values: Values) => Promise<ApiResponse<Data>>,
  ...values: Values
): SagaGenerator<NonNullable<Data>> {
  const answer = yield* apiSaga(operation, ...values);
  if (typeof answer !== 'object' || answer === null) {
    throw new UnexpectedError();
  }
  return answer;
}

/** Fetches what an action keeps in the store as it comes. */
export function* storeResponse<Data>(
  keep: (answer: NonNullable<Data>) => {type: string},
  operation: () => Promise<ApiResponse<Data>>,
): SagaGenerator<void> {
  yield* put(keep(yield* requireResponse(operation)));
}

/** For failures that users needn't know about: reports them, unless they come from the back end. */
export function reportUnlessApiError(error: unknown) {
  if (!(error instanceof ApiError)) {
    reportError(error);
  }
}

/** Returns the failure as an `ApiError`. Any other kind of error is reported. */
export function toApiError(error: unknown): ApiError {
  reportUnlessApiError(error);
  return error instanceof ApiError ? error : new UnexpectedError();
}

/** The text to show the user for any failure. */
export const getErrorMessage = (error: unknown): string => toApiError(error).getMessage();

/** Why something isn't there. What the back end has refused would be refused again. */
export interface Failure {
  message: string;
  canRetry: boolean;
}

export function readFailure(error: unknown): Failure {
  const failure = toApiError(error);
  return {message: failure.getMessage(), canRetry: isOutcomeUnknown(failure)};
}

/** Runs `work`. A failure is passed to `onError`, if given, and then shown or reported. */
export function* executeSaga(
  work: () => Generator,
  onError?: (error: unknown) => Generator,
): SagaGenerator<void> {
  try {
    yield* call(work);
  } catch (error) {
    if (onError) {
      yield* call(onError, error);
    }
    handleApiError(error);
  }
}

/**
 * Shows a failure of the back end, unless a gate screen already does, and reports every other. Who has
 * gone on to something else also reads what it is about.
 */
export function handleApiError(error: unknown, about?: string) {
  if (error instanceof ApiError) {
    if (!hasGateScreen(error)) {
      const message = error.getMessage();
      showAlert(about ? {title: about, message} : {title: message});
    }
  } else if (error instanceof Error) {
    reportError(error);
  } else {
    throw error;
  }
}
