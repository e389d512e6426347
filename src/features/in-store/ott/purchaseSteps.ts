import {call, put, race, take} from '#/core/effects';
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {showFailureOrAlert} from '#/session/carryOut';
import * as actions from './actions';
import {isFlowInFront} from './ottFlow';

/**
 * Runs a step of the current purchase. The purchase's screens show that it is loading, and any error. If the
 * user starts another purchase, the step is cancelled.
 */
export function* runPurchaseStep(work: () => Generator) {
  yield* put(actions.removeErrorMessage());
  const step = () => race([call(work), take(actions.setMerchantUuid)]);
  yield* withLoadingFlag(actions.setNetworkRequestStatus, step, showFailure);
}

/**
 * Options of `carryOut` for requests that can't be undone. If the user leaves the screen, the request
 * continues, but its loading flag is cleared.
 */
export const finishInBackground = {
  loadingFlag: actions.setNetworkRequestStatus,
  hasLeft: untilScreenLeft,
};

function* untilFlowLeft() {
  do {
    yield* call(untilScreenLeft);
  } while (isFlowInFront());
}

/**
 * Options of `carryOut` for signing a loan. The loading flag stays set while the user goes back to earlier
 * steps, so that they can't choose another card for a loan that is being signed.
 */
export const signInBackground = {...finishInBackground, hasLeft: untilFlowLeft};

/** Shows an error on the purchase's screens, or in an alert if the user has left them. */
export const showFailure = (error: unknown) =>
  showFailureOrAlert({isThere: isFlowInFront, setMessage: actions.setErrorMessage}, error);
