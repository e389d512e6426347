import {
  AccountLimitExceededError,
  ApiError,
  ForceUpgradeError,
  FraudError,
  GenericError,
} from '#/api/errors';
import type {ApiResponse} from '#/api/response';
import {call, type SagaGenerator} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {showAlert} from '#/platform/showAlert';

/**
 * Makes one call and gives its JSON answer, or nothing when the answer is not exactly of the type
 * "application/json". A refused call fails here, also one that raised a gate.
 */
export async function doTavuApiRequest<Answer>(
  request: () => Promise<ApiResponse<Answer>>,
): Promise<Answer | undefined> {
  const response = await request();
  if (!response.ok) {
    throw response.refusal ?? new GenericError(response);
  }
  return response.contentType === 'application/json' ? JSON.parse(response.text) : undefined;
}

/** A saga's step that makes one call: `const answer = yield* apiSaga(loginWithPinCode, pin)`. */
export function* apiSaga<Values extends unknown[], Answer>(
  operation: (...values: Values) => Promise<ApiResponse<Answer>>,
  ...values: Values
): SagaGenerator<Answer | undefined> {
  return (yield* call(doTavuApiRequest, () => operation(...values))) as Answer | undefined;
}

/** Runs a piece of work; a failure goes to `onError`, when there is one, and is then told or reported. */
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

const hasGateScreen = (error: ApiError): boolean =>
  error instanceof ForceUpgradeError ||
  error instanceof AccountLimitExceededError ||
  error instanceof FraudError;

/** Shows a failure of the back end, unless a gate screen already does, and reports every other. */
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
