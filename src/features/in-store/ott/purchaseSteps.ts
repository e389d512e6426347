import {createScreenStep, handleApiError, toApiError} from '#/api/requests';
import {call, put, race, take} from '#/core/effects';
import {isRouteOpen} from '#/core/navigation';
import * as actions from './actions';

const whileWaiting = createScreenStep({
  mark: actions.setNetworkRequestStatus,
  clearMessage: actions.removeErrorMessage,
  setMessage: actions.setErrorMessage,
});

/**
 * Work for the purchase at hand, whose screens wait for it and tell of a failure. It ends when
 * another purchase begins.
 */
export const forPurchase = (work: () => Generator) =>
  whileWaiting(() => race([call(work), take(actions.setMerchantUuid)]));

/** Tells of a failure on the screens of the purchase, or wherever the person is by now. */
export function* tellFailure(error: unknown) {
  const refusal = toApiError(error);
  if (isRouteOpen('OTTFlow')) {
    yield* put(actions.setErrorMessage(refusal.getMessage()));
  } else {
    handleApiError(refusal);
  }
}
