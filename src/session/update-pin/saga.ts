import {ApiError, isOutcomeUnknown} from '#/api/errors';
import * as api from '#/api/profile';
import {requireResponse, toApiError} from '#/api/requests';
import {bootstrap} from '#/api/session';
import type {PinChange} from '#/api/types/profile';
import {call, put, type SagaGenerator, select, takeLeading} from '#/core/effects';
import {getCurrentScreen, goBackFrom, isOpen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {matchesPinHash} from '#/platform/matchesPinHash';
import {gotNewPinHash, gotPinErrorMessage, resetPinErrorMessage} from '#/session/auth/actions';
import {getPinHash} from '#/session/auth/selectors';
import {changeAndVerify} from '#/session/changeAndVerify';
import {carryOut} from '../carryOut';
import * as actions from './actions';

const getPutPinRequest = ({updatePin: {oldPin, newPin}}: RootState) => ({oldPin, newPin});

/** Replaces an error that leaves open whether the PIN has changed by one that says so. */
export const explainUnconfirmedPin = (error: unknown): unknown =>
  isOutcomeUnknown(toApiError(error))
    ? new ApiError('PIN change in doubt', true, undefined, undefined, 'pin_entry_update_unclear')
    : error;

/** Changes the PIN and returns the back end's confirmation, if it came. */
function* changePin(pins: PinChange): SagaGenerator<string | null | undefined> {
  const formerHash = yield* select(getPinHash);
  const change = function* () {
    const answer = yield* requireResponse(api.putPin, pins);
    yield* put(gotNewPinHash(answer.pinHash));
    return answer.confirmationMessage;
  };
  const isChanged = function* () {
    const {pinHash} = yield* requireResponse(bootstrap);
    if (
      !pinHash ||
      pinHash === formerHash ||
      !(yield* call(matchesPinHash, pins.newPin, pinHash))
    ) {
      return false;
    }
    yield* put(gotNewPinHash(pinHash));
    return true;
  };
  return yield* changeAndVerify(`PIN ${pins.newPin}`, change, isChanged);
}

function* putPin() {
  const form = getCurrentScreen();
  const order = {
    loadingFlag: [
      actions.startBlockingNetworkRequestAction,
      actions.finishBlockingNetworkRequestAction,
    ] as const,
    setMessage: gotPinErrorMessage,
  };
  yield* put(resetPinErrorMessage());
  yield* carryOut(order, function* () {
    try {
      const confirmationMessage = yield* call(changePin, yield* select(getPutPinRequest));
      goBackFrom(form);
      showSuccessToast({
        title: confirmationMessage || translate('pin_entry_update_success_description'),
      });
    } catch (error) {
      throw explainUnconfirmedPin(error);
    }
  });
  // The form could not empty them when it was closed.
  if (!isOpen(form)) {
    yield* put(actions.forgetPins());
  }
}

export function* watchPutPin() {
  yield* takeLeading(actions.submitNewPinAction, putPin);
}
