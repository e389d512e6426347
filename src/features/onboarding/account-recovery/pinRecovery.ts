import * as api from '#/api/accountRecovery';
import type {ApiError} from '#/api/errors';
import {requireResponse} from '#/api/requests';
import type {RecoveryStart} from '#/api/types/accountRecovery';
import type {AuthResponse} from '#/api/types/session';
import {call, put, select, take} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate, replaceScreen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {untilScreenLeft} from '#/core/untilScreenLeft';
import {translate} from '#/localisation/i18n';
import {carryOut} from '#/session/carryOut';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {explainUnconfirmedPin} from '#/session/update-pin/saga';
import {explainFailure} from '../explainFailure';
import {requestForScreen} from '../requestForScreen';
import * as actions from './actions';
import {arePinCodesValid, getEmailVerificationCode, getFirstPin} from './selectors';
import {openSession, takeToken} from './steps';

const getIsBusy = ({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest;

/** Makes the back end send a code by e-mail, or say that only support can help. */
export function* startRecoveryFlow() {
  // This starts while the phone number is still being confirmed, so wait for that.
  if (yield* select(getIsBusy)) {
    yield* take(finishBlockingNetworkRequest);
  }
  yield* requestForScreen(
    getCurrentScreen()?.name ?? 'PinLogin',
    () => requireResponse(api.startRecoveryFlow),
    openRecovery,
  );
}

function* openRecovery({recoveryFlowInfo: {type, description}}: RecoveryStart) {
  yield* put(actions.updateDescriptionAction(description));
  if (type === 'EMAIL') {
    yield* put(actions.updateEmailVerificationCodeAction(''));
    navigate({routeName: 'AccountRecoveryEmailPin'});
  } else if (type === 'SUPPORT') {
    navigate({routeName: 'AccountRecoverySupport'});
  }
}

export function* authenticateEmailCodePinEntry() {
  const code = yield* select(getEmailVerificationCode);
  yield* requestForScreen(
    'AccountRecoveryEmail',
    () => requireResponse(api.authenticateWithCode, code),
    function* (answer) {
      yield* takeToken('RESET_PIN', answer);
      replaceScreen('AccountRecoveryPinEntry');
    },
  );
}

const FIRST_ENTRY = 'AccountRecoveryPinEntry';

/**
 * Activates the new PIN, which opens a session. If it is refused, the user chooses another. Users who have
 * gone back meanwhile stay signed out, and a toast says that the PIN has changed.
 */
export function* doPinReset() {
  if (!(yield* select(arePinCodesValid))) {
    yield* put(actions.clearPinsOnErrorAction());
    const errorMessage = translate('onboarding_code_prompt_error');
    yield* put(setErrorMessage({screen: FIRST_ENTRY, errorMessage}));
    // The typo may be in either.
    navigate({routeName: FIRST_ENTRY});
    return;
  }
  const newPin = yield* select(getFirstPin);
  const order = {
    loadingFlag: [startBlockingNetworkRequest, finishBlockingNetworkRequest] as const,
    about: translate('account_recovery_forgot_pin'),
    hasLeft: untilScreenLeft,
    *onFailure(failure: ApiError) {
      const errorMessage = yield* call(explainFailure, failure);
      yield* put(setErrorMessage({screen: FIRST_ENTRY, errorMessage}));
      navigate({routeName: FIRST_ENTRY});
    },
  };
  yield* carryOut(order, function* (screen) {
    let answer: AuthResponse;
    try {
      answer = yield* requireResponse(api.resetPin, newPin);
    } catch (error) {
      throw explainUnconfirmedPin(error);
    }
    if (isInFront(screen)) {
      yield* put(clearErrorMessage());
      yield* call(openSession, answer);
    } else {
      showSuccessToast({title: translate('pin_entry_update_success_description')});
    }
  });
  yield* put(actions.resetPinCollectionAction());
}
