import {ApiError, isInDoubt, isRefusal} from '#/api/errors';
import {reportUnlessApiError, toApiError} from '#/api/requests';
import {call, delay, type SagaGenerator} from '#/core/effects';

const PAUSES_BETWEEN_LOOKS_MS = [0, 2000, 4000];

function* look(isChanged: () => SagaGenerator<boolean>): SagaGenerator<boolean> {
  try {
    return yield* call(isChanged);
  } catch (error) {
    reportUnlessApiError(error);
    return false;
  }
}

/**
 * Changes something that can be looked up. It fails only when nothing has changed: the answer may
 * have been lost, and what is asked for a second time is refused because of the first. A change that
 * may still be on its way isn't called a failure.
 */
export function* changeAndLook(
  change: () => SagaGenerator<unknown>,
  isChanged: () => SagaGenerator<boolean>,
): SagaGenerator<void> {
  try {
    yield* call(change);
  } catch (error) {
    const pauses = isRefusal(error) ? [0] : PAUSES_BETWEEN_LOOKS_MS;
    for (const pause of pauses) {
      yield* delay(pause);
      if (yield* call(look, isChanged)) {
        return;
      }
    }
    throw isInDoubt(toApiError(error))
      ? new ApiError('Change in doubt', true, undefined, undefined, 'change_unclear')
      : error;
  }
}
