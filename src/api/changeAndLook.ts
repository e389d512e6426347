import {ApiError, isInDoubt} from '#/api/errors';
import {reportUnlessApiError, toApiError} from '#/api/requests';
import {call, delay, race, type SagaGenerator, select} from '#/core/effects';
import type {RootState} from '#/core/state';

type Look = () => SagaGenerator<boolean>;

const LONGEST_LOOK_MS = 3000;

/** What was asked for in a session without a clear answer, and how to tell whether it was done. */
const doubts = new Map<string, Look>();

const getSession = ({auth}: RootState) => auth.accessToken;

function* look(isChanged: Look): SagaGenerator<boolean> {
  try {
    const {isFound} = yield* race({isFound: call(isChanged), isLate: delay(LONGEST_LOOK_MS)});
    return Boolean(isFound);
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
export function* changeAndLook<Answer>(
  wish: string,
  change: () => SagaGenerator<Answer>,
  isChanged: Look,
): SagaGenerator<Answer | undefined> {
  const key = `${yield* select(getSession)} ${wish}`;
  let answer: Answer | undefined;
  try {
    answer = (yield* call(change)) as Answer;
  } catch (error) {
    const failure = toApiError(error);
    // The first try knows best what was there before.
    const isDone = doubts.get(key) ?? (isInDoubt(failure) && isChanged);
    if (!isDone) {
      throw failure;
    }
    doubts.set(key, isDone);
    if (!(yield* call(look, isDone))) {
      throw failure.response?.status
        ? failure
        : new ApiError('Change in doubt', true, undefined, undefined, 'change_unclear');
    }
  }
  doubts.delete(key);
  return answer;
}
