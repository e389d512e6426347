import {applyDefaults} from '#/api/applyDefaults';
import {SessionEnded} from '#/api/client';
import {
  ApiError,
  GenericError,
  isBlockingActionRequired,
  isOutcomeUnknown,
  UnexpectedError,
} from '#/api/errors';
import {hasGateScreen} from '#/api/gates';
import type {ApiResponse} from '#/api/response';
import {
  bringUpToDate,
  type CachedRecord,
  type FetchRequest,
  isStale,
  setFailure,
} from '#/core/cachedRecords';
import {call, cancel, put, type SagaGenerator, select} from '#/core/effects';
import type {Failure} from '#/core/failure';
import {reportError} from '#/core/reportError';
import {showErrorToast} from '#/core/toasts';
import {showAlert} from '#/platform/showAlert';

/*
 * How a saga of a feature sends a request:
 *
 *     function* getInbox() {
 *       yield* withLoadingFlag(
 *         loadingFlag,
 *         () => storeResponse(setInboxResponse, api.getInbox),
 *         error => put(inboxError(getErrorMessage(error))),
 *       );
 *     }
 *
 * Use `requireResponse` to process a response before storing it, `apiSaga` if the response may be empty,
 * and `executeSaga` to show failures in an alert. For cached records, use `fetchRecord`. For requests that
 * change data, use `carryOut` of `src/session`.
 */

const NULL_IN_LIST = /[[,]\s*null\s*[,\]]/;

const dropNulls = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter(item => item !== null) : value;

/** Drops the null items of lists. The back end sends null for an item that it couldn't create. */
function parseBody<Data>(text: string): Data {
  try {
    return JSON.parse(text, NULL_IN_LIST.test(text) ? dropNulls : undefined);
  } catch {
    throw new UnexpectedError();
  }
}

/**
 * Sends a request and returns the parsed body, or undefined if the content type is not exactly
 * "application/json". Throws an error for every failed request, even if a gate already explains it to the
 * user.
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
  const data = parseBody<Data>(response.text);
  const isRecord = typeof data === 'object' && data !== null;
  return isRecord && response.defaults ? (applyDefaults(data, response.defaults) as Data) : data;
}

/**
 * Sends a request from a saga: `const response = yield* apiSaga(loginWithPinCode, pin)`.
 *
 * If the user logs out before the response arrives, the calling saga is cancelled. So never call this
 * directly in a saga that watches for actions, because it would stop watching.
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

/** Like `apiSaga`, but throws a retryable error if the response is empty. */
export function* requireResponse<Values extends unknown[], Data>(
  operation: (...values: Values) => Promise<ApiResponse<Data>>,
  ...values: Values
): SagaGenerator<NonNullable<Data>> {
  const data = yield* apiSaga(operation, ...values);
  if (typeof data !== 'object' || data === null) {
    throw new UnexpectedError();
  }
  return data;
}

/** Sends a request and dispatches an action that stores the response. */
export function* storeResponse<Data>(
  createAction: (data: NonNullable<Data>) => {type: string},
  operation: () => Promise<ApiResponse<Data>>,
): SagaGenerator<void> {
  yield* put(createAction(yield* requireResponse(operation)));
}

/** Reports an error to the developers, unless it is an `ApiError`. Shows nothing to the user. */
export function reportUnlessApiError(error: unknown) {
  if (!(error instanceof ApiError)) {
    reportError(error);
  }
}

/** Returns an `ApiError` unchanged. Reports any other error and returns an `UnexpectedError`. */
export function toApiError(error: unknown): ApiError {
  reportUnlessApiError(error);
  return error instanceof ApiError ? error : new UnexpectedError();
}

/** Returns the message with which the app explains an error to the user. */
export const getErrorMessage = (error: unknown): string => toApiError(error).getMessage();

export function readFailure(error: unknown): Failure {
  const failure = toApiError(error);
  const canRetry = isOutcomeUnknown(failure) || isBlockingActionRequired(failure);
  return {message: failure.getMessage(), canRetry};
}

/**
 * Fetches a cached record. If that fails, `useFailure` returns the error. The last parameter is the action
 * that has started the fetch. If the user waits for the fetch, the previous error disappears immediately, and
 * a toast shows a new one if the screen still has old data. A background refetch only removes the error after
 * a success, and shows no toast.
 */
export function* fetchRecord(
  record: CachedRecord,
  sendRequest: () => SagaGenerator<unknown>,
  {meta}: FetchRequest,
): SagaGenerator<void> {
  if (!meta?.isBackground) {
    yield* put(setFailure({record}));
  }
  try {
    yield* bringUpToDate(record, sendRequest);
  } catch (error) {
    const failure = readFailure(error);
    yield* put(setFailure({record, failure}));
    if (!meta?.isBackground && (yield* select(isStale, record))) {
      showErrorToast({title: failure.message});
    }
  }
}

/** Runs `work`. If it throws an error, calls `onError` and then `handleApiError`. */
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

/** Shows an `ApiError` in an alert, unless a gate already explains it. Reports any other error. */
export function handleApiError(error: unknown) {
  if (error instanceof ApiError) {
    if (!hasGateScreen(error)) {
      showAlert({title: error.getMessage()});
    }
  } else if (error instanceof Error) {
    reportError(error);
  } else {
    throw error;
  }
}
