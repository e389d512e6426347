import {ApiError, isOutcomeUnknown} from '#/api/errors';
import {reportUnlessApiError, toApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {type SagaGenerator, select} from '#/core/effects';
import {getAccessToken} from '#/session/auth/selectors';

type Check = () => SagaGenerator<boolean>;

const CHANGE_TIMEOUT_MS = 15_000;
const CHECK_TIMEOUT_MS = 3000;

/** For each change whose outcome is unknown, the check for whether it was applied. */
const unconfirmedChanges = new Map<string, Check>();
let session: string | null = null;

/** Returns the unconfirmed changes of the current session. */
function* getUnconfirmed() {
  const current = yield* select(getAccessToken);
  if (current !== session) {
    session = current;
    unconfirmedChanges.clear();
  }
  return unconfirmedChanges;
}

function* runCheck(isChanged: Check): SagaGenerator<boolean> {
  try {
    return yield* withTimeout(CHECK_TIMEOUT_MS, isChanged);
  } catch (error) {
    reportUnlessApiError(error);
    return false;
  }
}

/**
 * Sends an idempotent change. After a timeout or a lost response, `isChanged` checks whether the change was
 * applied. A rejection is final, unless an earlier attempt at the same change is still unconfirmed, because
 * that may be the reason for the rejection. `isChanged` must not mistake the previous state for the change.
 *
 * Returns the response, or undefined if only the check has confirmed the change.
 */
export function* changeAndVerify<Result>(
  requestKey: string,
  change: () => SagaGenerator<Result>,
  isChanged: Check,
): SagaGenerator<Result | undefined> {
  const unconfirmed = yield* getUnconfirmed();
  const earlierCheck = unconfirmed.get(requestKey);
  // The earlier attempt may have succeeded meanwhile. Repeating it could add a duplicate.
  if (earlierCheck && (yield* runCheck(earlierCheck))) {
    unconfirmed.delete(requestKey);
    return undefined;
  }
  let response: Result | undefined;
  try {
    response = yield* withTimeout(CHANGE_TIMEOUT_MS, change);
  } catch (error) {
    const failure = toApiError(error);
    // Keep the check of the first attempt: only that one knows the state before any change.
    const check = earlierCheck ?? (isOutcomeUnknown(failure) && isChanged);
    if (!check) {
      throw failure;
    }
    unconfirmed.set(requestKey, check);
    if (!(yield* runCheck(check))) {
      throw failure.response?.status
        ? failure
        : new ApiError('Unconfirmed change', true, undefined, undefined, 'change_unclear');
    }
  }
  unconfirmed.delete(requestKey);
  return response;
}
