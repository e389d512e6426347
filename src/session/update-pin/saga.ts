import * as api from '#/api/profile';
import {requireResponse} from '#/api/requests';
import {bootstrap} from '#/api/session';
import type {PinChange} from '#/api/types/profile';
import {call, put, type SagaGenerator, select, takeLeading} from '#/core/effects';
import {goBackFrom} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {matchesPinHash} from '#/platform/matchesPinHash';
import {gotNewPinHash, gotPinErrorMessage, resetPinErrorMessage} from '#/session/auth/actions';
import {getPinHash} from '#/session/auth/selectors';
import {saveChange} from '#/session/saveChange';
import {carryOut} from '../carryOut';
import {explainUnconfirmedChange} from '../explainUnconfirmedChange';
import * as actions from './actions';

const getPutPinRequest = ({updatePin: {oldPin, newPin}}: RootState) => ({oldPin, newPin});

/** Changes the PIN, and returns the back end's confirmation message if there is one. */
function* changePin(pins: PinChange): SagaGenerator<string | null | undefined> {
  const previousHash = yield* select(getPinHash);
  return yield* saveChange({
    subject: 'PIN',
    value: pins.newPin,
    *send() {
      const response = yield* requireResponse(api.putPin, pins);
      yield* put(gotNewPinHash(response.pinHash));
      return response.confirmationMessage;
    },
    *isSaved() {
      const {pinHash} = yield* requireResponse(bootstrap);
      if (
        !pinHash ||
        pinHash === previousHash ||
        !(yield* call(matchesPinHash, pins.newPin, pinHash))
      ) {
        return false;
      }
      yield* put(gotNewPinHash(pinHash));
      return true;
    },
  });
}

function* putPin() {
  const options = {
    loadingFlag: [
      actions.startBlockingNetworkRequestAction,
      actions.finishBlockingNetworkRequestAction,
    ] as const,
    setMessage: gotPinErrorMessage,
  };
  yield* put(resetPinErrorMessage());
  yield* carryOut(options, function* (form) {
    try {
      const confirmationMessage = yield* call(changePin, yield* select(getPutPinRequest));
      goBackFrom(form);
      showSuccessToast({
        title: confirmationMessage || translate('pin_entry_update_success_description'),
      });
    } catch (error) {
      throw explainUnconfirmedChange(error, 'pin_entry_update_unclear');
    }
  });
}

export function* watchPutPin() {
  yield* takeLeading(actions.submitNewPinAction, putPin);
}
