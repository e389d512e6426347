import {call, put, race, take} from '#/core/effects';
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {withLoadingFlag} from '#/core/withLoadingFlag';
import {showFailureOrAlert} from '#/session/carryOut';
import * as actions from './actions';
import {isFlowInFront} from './ottFlow';

/**
 * Runs work for the current purchase, whose screens show that it is busy and any error. It is
 * cancelled when another purchase starts.
 */
export function* forPurchase(work: () => Generator) {
  yield* put(actions.removeErrorMessage());
  const step = () => race([call(work), take(actions.setMerchantUuid)]);
  yield* withLoadingFlag(actions.setNetworkRequestStatus, step, showFailure);
}

/**
 * To carry out what can't be taken back. It comes to its end in any case, and only the screen on which
 * it was asked for is busy meanwhile: nothing that the person does elsewhere has to wait.
 */
export const whileThere = {loadingFlag: actions.setNetworkRequestStatus, hasLeft: untilScreenLeft};

/** Shows an error on the purchase's screens, or in an alert if the person has left them. */
export const showFailure = (error: unknown) =>
  showFailureOrAlert({isThere: isFlowInFront, setMessage: actions.setErrorMessage}, error);
