import {createScreenStep} from '#/api/requests';
import {call, race, take} from '#/core/effects';
import {screenIsLeft} from '#/core/screenIsLeft';
import {tellFailure} from '#/session/carryOut';
import * as actions from './actions';
import {isFlowInFront} from './ottFlow';

/** Work that the screens of a purchase wait for, and on which a failure is told. */
const whileWaiting = createScreenStep({
  mark: actions.setNetworkRequestStatus,
  clearMessage: actions.removeErrorMessage,
  setMessage: actions.setErrorMessage,
});

/**
 * Runs work for the current purchase, whose screens show that it is busy and any error. It is
 * cancelled when another purchase starts.
 */
export const forPurchase = (work: () => Generator) =>
  whileWaiting(() => race([call(work), take(actions.setMerchantUuid)]));

/**
 * To carry out what can't be taken back. It comes to its end in any case, and only the screen on which
 * it was asked for is busy meanwhile: nothing that the person does elsewhere has to wait.
 */
export const whileThere = {mark: actions.setNetworkRequestStatus, hasLeft: screenIsLeft};

/** Shows an error on the purchase's screens, or in an alert if the person has left them. */
export const showFailure = (error: unknown) =>
  tellFailure({isThere: isFlowInFront, setMessage: actions.setErrorMessage}, error);
