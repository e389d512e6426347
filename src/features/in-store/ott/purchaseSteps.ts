import {getErrorMessage} from '#/api/requests';
import {call, put, race, take} from '#/core/effects';
import {isRouteOpen} from '#/core/navigation';
import {whileMarked} from '#/core/whileMarked';
import {showAlert} from '#/platform/showAlert';
import * as actions from './actions';

/**
 * Work for the purchase at hand, whose screens wait for it and tell of a failure. It ends when
 * another purchase begins.
 */
export function* forPurchase(work: () => Generator) {
  yield* put(actions.removeErrorMessage());
  yield* whileMarked(actions.setNetworkRequestStatus, function* () {
    try {
      yield* race([call(work), take(actions.setMerchantUuid)]);
    } catch (error) {
      yield* put(actions.setErrorMessage(getErrorMessage(error)));
    }
  });
}

/** Tells of a failure on the screens of the purchase, or wherever the person is by now. */
export function* tellFailure(error: unknown) {
  const message = getErrorMessage(error);
  if (isRouteOpen('OTTFlow')) {
    yield* put(actions.setErrorMessage(message));
  } else {
    showAlert({title: message});
  }
}
