import {call, put, race, take} from '#/core/effects';
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {showFailureOrAlert} from '#/session/carryOut';
import * as actions from './actions';
import {isFlowInFront} from './ottFlow';

/**
 * Runs a step of the current purchase. Its screens show the loading state and any error. The step is
 * cancelled when another purchase starts.
 */
export function* runForPurchase(work: () => Generator) {
  yield* put(actions.removeErrorMessage());
  const step = () => race([call(work), take(actions.setMerchantUuid)]);
  yield* withLoadingFlag(actions.setNetworkRequestStatus, step, showFailure);
}

/**
 * Options of `carryOut` for requests that can't be undone. They always run to completion, but the loading
 * flag is cleared when the user leaves the screen, so that it doesn't block other screens.
 */
export const finishInBackground = {
  loadingFlag: actions.setNetworkRequestStatus,
  hasLeft: untilScreenLeft,
};

/** Shows an error on the purchase's screens, or in an alert if the user has left them. */
export const showFailure = (error: unknown) =>
  showFailureOrAlert({isThere: isFlowInFront, setMessage: actions.setErrorMessage}, error);
