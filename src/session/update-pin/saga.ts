import * as api from '#/api/profile';
import {requireResponse} from '#/api/requests';
import {invalidateAfter} from '#/core/cachedRecords';
import {put, type SagaGenerator, select, takeLeading} from '#/core/effects';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {gotNewPinHash, gotPinErrorMessage, resetPinErrorMessage} from '#/session/auth/actions';
import {carryOut} from '../carryOut';
import * as actions from './actions';

const getPutPinRequest = ({updatePin: {oldPin, newPin}}: RootState) => ({oldPin, newPin});

/** Changes the PIN, and returns the back end's confirmation message if there is one. */
function* changePin(): SagaGenerator<string | null | undefined> {
  const {confirmationMessage, pinHash} = yield* requireResponse(
    api.putPin,
    yield* select(getPutPinRequest),
  );
  yield* put(gotNewPinHash(pinHash));
  return confirmationMessage;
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
  yield* carryOut(options, function* () {
    // After a lost response, the refetched payload contains the hash of the current PIN.
    const confirmationMessage = yield* invalidateAfter(['bootstrap'], changePin);
    showAlert({title: confirmationMessage || translate('pin_entry_update_success_description')});
  });
}

export function* watchPutPin() {
  yield* takeLeading(actions.submitNewPinAction, putPin);
}
