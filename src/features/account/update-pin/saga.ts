import * as api from '#/api/profile';
import {getErrorMessage, requireAnswer, requireMembers} from '#/api/requests';
import {put, select, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, isOpen, navigateBack} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {gotNewPinHash, gotPinErrorMessage, resetPinErrorMessage} from '#/session/auth/actions';
import * as actions from './actions';

const getPutPinRequest = ({updatePin: {oldPin, newPin}}: RootState) => ({oldPin, newPin});

function* putPin() {
  const form = getCurrentScreen();
  yield* put(actions.startBlockingNetworkRequestAction());
  yield* put(resetPinErrorMessage());
  try {
    const change = yield* select(getPutPinRequest);
    const answer = requireMembers(yield* requireAnswer(api.putPin, change), 'pinHash');
    yield* put(gotNewPinHash(answer.pinHash));
    if (isInFront(form)) {
      navigateBack();
    }
    showSuccessToast({
      title: answer.confirmationMessage || translate('pin_entry_update_success_description'),
    });
  } catch (error) {
    yield* put(gotPinErrorMessage(getErrorMessage(error)));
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
