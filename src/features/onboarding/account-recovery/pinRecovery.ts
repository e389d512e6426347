import * as api from '#/api/accountRecovery';
import {requireResponse} from '#/api/requests';
import type {RecoveryStart} from '#/api/types/accountRecovery';
import {call, put, select, take} from '#/core/effects';
import {getCurrentScreen, isInFront, navigate, replaceScreen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {finishBlockingNetworkRequest, setErrorMessage} from '#/session/signed-out/actions';
import {finishForScreen, requestForScreen} from '../requestForScreen';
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
    const errorMessage = description || translate('ui_error');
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

/** Saves the new PIN, and signs the user in. If the PIN is rejected, the user chooses another one. */
export function* doPinReset() {
  if (!(yield* select(arePinCodesValid))) {
    yield* put(actions.clearPinsOnErrorAction());
    const errorMessage = translate('onboarding_code_prompt_error');
    yield* put(setErrorMessage({screen: 'AccountRecoveryPinConfirmation', errorMessage}));
    return;
  }
  const screen = getCurrentScreen();
  const newPin = yield* select(getFirstPin);
  const isSignedIn = yield* finishForScreen(FIRST_ENTRY, function* () {
    yield* call(openSession, yield* requireResponse(api.resetPin, newPin));
  });
  if (!isSignedIn && isInFront(screen)) {
    navigate({routeName: FIRST_ENTRY});
  }
  yield* put(actions.resetPinCollectionAction());
}
