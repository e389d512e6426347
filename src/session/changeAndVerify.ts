import {InternalServerError, isOutcomeUnknown} from '#/api/errors';
import {reportUnlessApiError, toApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {type SagaGenerator, select} from '#/core/effects';
import {getAccessToken} from '#/session/auth/selectors';
import {explainUnconfirmedChange} from './explainUnconfirmedChange';

type Check = () => SagaGenerator<boolean>;

const CHANGE_TIMEOUT_MS = 15_000;
const CHECK_TIMEOUT_MS = 3000;

/** A function for each unconfirmed change, which checks whether the change was applied. */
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
 * Sends an idempotent change. If the response is lost, `isChanged` checks whether the change was applied. It
 * must return false for the state before the change.
 *
 * After a lost response, even a rejected retry is checked, because the first attempt may have succeeded.
 *
 * Returns the response, or undefined if only `isChanged` has confirmed the change.
 */
export function* changeAndVerify<Result>(
  requestKey: string,
  change: () => SagaGenerator<Result>,
  isChanged: Check,
): SagaGenerator<Result | undefined> {
  const unconfirmed = yield* getUnconfirmed();
  const earlierCheck = unconfirmed.get(requestKey);
  // The earlier attempt may have succeeded in the meantime. Repeating it could add a duplicate.
  if (earlierCheck && (yield* runCheck(earlierCheck))) {
    unconfirmed.delete(requestKey);
    return undefined;
  }
  let response: Result | undefined;
  try {
    response = yield* withTimeout(CHANGE_TIMEOUT_MS, change);
  } catch (error) {
    const failure = toApiError(error);
    // After a retry, keep the `isChanged` function of the first attempt, because only that one knows the
    // state before the change.
    const check = earlierCheck ?? (isOutcomeUnknown(failure) && isChanged);
    if (!check) {
      throw failure;
    }
    unconfirmed.set(requestKey, check);
    if (!(yield* runCheck(check))) {
      // The status 500 comes from the back end itself, so it isn't a missing response.
      throw failure instanceof InternalServerError
        ? failure
        : explainUnconfirmedChange(failure, 'change_unclear');
    }
  }
  unconfirmed.delete(requestKey);
  return response;
}
