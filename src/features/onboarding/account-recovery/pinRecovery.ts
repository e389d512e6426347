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
import {explainUnconfirmedChange} from '#/session/explainUnconfirmedChange';
import {
  clearErrorMessage,
  finishBlockingNetworkRequest,
  setErrorMessage,
  startBlockingNetworkRequest,
} from '#/session/signed-out/actions';
import {explainFailure} from '../explainFailure';
import {requestForScreen} from '../requestForScreen';
import * as actions from './actions';
import {arePinCodesValid, getEmailVerificationCode, getFirstPin} from './selectors';
import {openSession, storeToken} from './steps';

const getIsRequestPending = ({onboarding}: RootState) => onboarding.isAwaitingNetworkRequest;

/**
 * Requests a code by e-mail. Some accounts can only be recovered by support, which a screen then explains.
 */
export function* startRecoveryFlow() {
  // Wait for the request that verifies the phone number, which may still be pending.
  if (yield* select(getIsRequestPending)) {
    yield* take(finishBlockingNetworkRequest);
  }
  const screen = getCurrentScreen()?.name ?? 'PinLogin';
  yield* requestForScreen(
    screen,
    () => requireResponse(api.startRecoveryFlow),
    response => openRecovery(screen, response),
  );
}

function* openRecovery(screen: string, {recoveryFlowInfo: {type, description}}: RecoveryStart) {
  yield* put(actions.updateDescriptionAction(description));
  if (type === 'EMAIL') {
    yield* put(actions.updateEmailVerificationCodeAction(''));
    navigate({routeName: 'AccountRecoveryEmailPin'});
  } else if (type === 'SUPPORT') {
    navigate({routeName: 'AccountRecoverySupport'});
  } else {
    // The app has no screen for this kind of recovery, but the back end's text explains it.
    const errorMessage = description || translate('request_refused');
    yield* put(setErrorMessage({screen, errorMessage}));
  }
}

export function* authenticateEmailCodePinEntry() {
  const code = yield* select(getEmailVerificationCode);
  yield* requestForScreen(
    'AccountRecoveryEmail',
    () => requireResponse(api.authenticateWithCode, code),
    function* (response) {
      yield* storeToken('RESET_PIN', response);
      replaceScreen('AccountRecoveryPinEntry');
    },
  );
}

const FIRST_ENTRY = 'AccountRecoveryPinEntry';

/**
 * Saves the new PIN, and signs the user in. If the PIN is rejected, the user chooses another one. If the
 * user has gone back in the meantime, they stay signed out, and a toast confirms the new PIN.
 */
export function* doPinReset() {
  if (!(yield* select(arePinCodesValid))) {
    yield* put(actions.clearPinsOnErrorAction());
    const errorMessage = translate('onboarding_code_prompt_error');
    yield* put(setErrorMessage({screen: FIRST_ENTRY, errorMessage}));
    // Return to the first PIN, because the typo may be in that one or in its repetition.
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
  yield* put(clearErrorMessage());
  yield* carryOut(order, function* (screen) {
    let response: AuthResponse;
    try {
      response = yield* requireResponse(api.resetPin, newPin);
    } catch (error) {
      throw explainUnconfirmedChange(error, 'pin_entry_update_unclear');
    }
    if (isInFront(screen)) {
      yield* call(openSession, response);
    } else {
      showSuccessToast({
        title: translate('pin_entry_update_success_description'),
        // The user may have entered another PIN since.
        text: translate('pin_entry_update_which'),
      });
    }
  });
  yield* put(actions.resetPinCollectionAction());
}
