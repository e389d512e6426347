import {ApiError, isInDoubt} from '#/api/errors';
import * as api from '#/api/profile';
import {requireAnswer, requireMembers, toApiError} from '#/api/requests';
import type {PinChange} from '#/api/types/profile';
import {call, put, type SagaGenerator, select, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, isOpen, navigateBack} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {gotNewPinHash, gotPinErrorMessage, resetPinErrorMessage} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/saga';
import {validatePin} from '#/session/pin-lock/saga';
import {tellFailure} from '../tellFailure';
import * as actions from './actions';

const getPutPinRequest = ({updatePin: {oldPin, newPin}}: RootState) => ({oldPin, newPin});

const getDoubt = () =>
  new ApiError('PIN change in doubt', true, undefined, undefined, 'pin_entry_update_unclear');

/**
 * Changes the PIN and returns the back end's confirmation. Without a clear answer the change may
 * have worked all the same, and another try is refused then: the payload brings the new hash.
 */
function* changePin(change: PinChange): SagaGenerator<string | null | undefined> {
  try {
    const answer = requireMembers(yield* requireAnswer(api.putPin, change), 'pinHash');
    yield* put(gotNewPinHash(answer.pinHash));
    return answer.confirmationMessage;
  } catch (error) {
    yield* call(bootstrap);
    if (yield* call(validatePin, change.newPin)) {
      return undefined;
    }
    throw isInDoubt(toApiError(error)) ? getDoubt() : error;
  }
}

function* putPin() {
  const form = getCurrentScreen();
  yield* put(actions.startBlockingNetworkRequestAction());
  yield* put(resetPinErrorMessage());
  try {
    const confirmationMessage = yield* call(changePin, yield* select(getPutPinRequest));
    if (isInFront(form)) {
      navigateBack();
    }
    showSuccessToast({
      title: confirmationMessage || translate('pin_entry_update_success_description'),
    });
  } catch (error) {
    yield* tellFailure(error, form, gotPinErrorMessage);
  } finally {
    yield* put(actions.finishBlockingNetworkRequestAction());
    // The form could not empty them when it was closed.
    if (!isOpen(form)) {
      yield* put(actions.forgetPins());
    }
  }
}

export function* watchPutPin() {
  yield* takeLeading(actions.submitNewPinAction, putPin);
}
