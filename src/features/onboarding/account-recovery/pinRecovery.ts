import * as api from '#/api/accountRecovery';
import {requireAnswer} from '#/api/requests';
import type {RecoveryStart} from '#/api/types/accountRecovery';
import {put, select, take} from '#/core/effects';
import {getCurrentScreen, navigate, replaceScreen} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {finishBlockingNetworkRequest, setErrorMessage} from '#/session/signed-out/actions';
import {askFrom} from '../askFrom';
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
  yield* askFrom(
    getCurrentScreen()?.name ?? 'PinLogin',
    () => requireAnswer(api.startRecoveryFlow),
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
  yield* askFrom(
    'AccountRecoveryEmail',
    () => requireAnswer(api.authenticateWithCode, code),
    function* (answer) {
      yield* takeToken('RESET_PIN', answer);
      replaceScreen('AccountRecoveryPinEntry');
    },
  );
}

const FIRST_ENTRY = 'AccountRecoveryPinEntry';

/** Activates the new PIN, which opens a session. If it is refused, the user chooses another. */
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
  const outcome = yield* askFrom(
    FIRST_ENTRY,
    () => requireAnswer(api.resetPin, newPin),
    openSession,
  );
  yield* put(actions.resetPinCollectionAction());
  if (outcome === 'FAILED') {
    navigate({routeName: FIRST_ENTRY});
  }
}
