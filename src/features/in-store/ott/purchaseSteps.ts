import {getErrorMessage} from '#/api/requests';
import {call, put, race, take} from '#/core/effects';
import {isRouteOpen} from '#/core/navigation';
import {whileMarked} from '#/core/whileMarked';
import {showAlert} from '#/platform/showAlert';
import * as actions from './actions';

/**
 * Runs work for the current purchase, whose screens show that it is busy and any error. It is
 * cancelled when another purchase starts.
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

/** Shows an error on the purchase's screens, or in an alert if they are closed. */
export function* tellFailure(error: unknown) {
  const message = getErrorMessage(error);
  if (isRouteOpen('OTTFlow')) {
    yield* put(actions.setErrorMessage(message));
  } else {
    showAlert({title: message});
  }
}
