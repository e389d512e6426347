import {ApiError, isOutcomeUnknown} from '#/api/errors';
import {reportUnlessApiError, toApiError} from '#/api/requests';
import {withTimeout} from '#/api/withTimeout';
import {type SagaGenerator, select} from '#/core/effects';
import {getAccessToken} from '#/session/auth/selectors';

type Look = () => SagaGenerator<boolean>;

const LONGEST_WAIT_MS = 15_000;
const LONGEST_LOOK_MS = 3000;

/** What was asked for without a clear answer, and how to tell whether it was done. */
const doubts = new Map<string, Look>();
let session: string | null = null;

/** Nobody is in doubt about what somebody else has asked for. */
function* getDoubts() {
  const current = yield* select(getAccessToken);
  if (current !== session) {
    session = current;
    doubts.clear();
  }
  return doubts;
}

function* look(isChanged: Look): SagaGenerator<boolean> {
  try {
    return yield* withTimeout(LONGEST_LOOK_MS, isChanged);
  } catch (error) {
    reportUnlessApiError(error);
    return false;
  }
}

/**
 * Changes something that does no harm when it is asked for twice. A refusal counts as it stands.
 * Without a clear answer we look whether it was done; and when it was refused after that, since the
 * first try may be the reason. `isChanged` must not take for done what was like that before.
 *
 * Gives the answer, if there was one.
 */
export function* changeAndVerify<Answer>(
  requestKey: string,
  change: () => SagaGenerator<Answer>,
  isChanged: Look,
): SagaGenerator<Answer | undefined> {
  const inDoubt = yield* getDoubts();
  const earlierCheck = inDoubt.get(requestKey);
  // The earlier attempt may have succeeded meanwhile. Repeating it could add a duplicate.
  if (earlierCheck && (yield* look(earlierCheck))) {
    inDoubt.delete(requestKey);
    return undefined;
  }
  let answer: Answer | undefined;
  try {
    answer = yield* withTimeout(LONGEST_WAIT_MS, change);
  } catch (error) {
    const failure = toApiError(error);
    // The first try knows best what was there before.
    const isDone = earlierCheck ?? (isOutcomeUnknown(failure) && isChanged);
    if (!isDone) {
      throw failure;
    }
    inDoubt.set(requestKey, isDone);
    if (!(yield* look(isDone))) {
      throw failure.response?.status
        ? failure
        : new ApiError('Change in doubt', true, undefined, undefined, 'change_unclear');
    }
  }
  inDoubt.delete(requestKey);
  return answer;
}
