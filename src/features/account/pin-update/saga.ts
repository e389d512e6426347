import {putPin} from '#/api/profile';
import {getErrorMessage, requireAnswer, requireMembers} from '#/api/requests';
import {bootstrap} from '#/api/session';
import {all, put, select, takeLeading} from '#/core/effects';
import {getCurrentScreen, isInFront, isOpen, navigate, navigateBack} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showSuccessToast} from '#/core/toasts';
import {getIsInDoubt} from '#/credit/under-way/selectors';
import {followDoubts, type Kind} from '#/credit/under-way/undertake';
import {translate} from '#/localisation/i18n';
import {randomUuid} from '#/platform/randomUuid';
import {gotNewPinHash, gotPinErrorMessage, resetPinErrorMessage} from '#/session/auth/actions';
import {duringSession} from '#/session/duringSession';
import * as actions from '#/session/update-pin/actions';
import {makeChange} from '../makeChange';

/** A new PIN is never written down: it is seen by the hash, which is no longer the former one. */
const pins: Kind = {
  name: 'pin',
  *find({facts}) {
    const {pinHash} = yield* requireAnswer(bootstrap);
    if (!pinHash || !facts?.formerHash || pinHash === facts.formerHash) {
      return undefined;
    }
    yield* put(gotNewPinHash(pinHash));
    return true;
  },
  open: () => navigate({routeName: 'Security'}),
  openText: 'security_security',
};

const getPinHash = ({auth}: RootState) => auth.pinHash;
const getPinChange = ({updatePin: {oldPin, newPin}}: RootState) => ({oldPin, newPin});

function* changePin() {
  const request = yield* select(getPinChange);
  const formerHash = yield* select(getPinHash);
  const change = {
    // Each is a change of its own: after one that is in doubt, another PIN may be asked for.
    id: randomUuid(),
    title: translate('pin_entry_new_pin'),
    facts: formerHash ? {formerHash} : undefined,
  };
  return yield* makeChange(pins, ['bootstrap'], change, function* () {
    return requireMembers(yield* requireAnswer(putPin, request), 'pinHash');
  });
}

function* submitNewPin() {
  const form = getCurrentScreen();
  yield* put(actions.startBlockingNetworkRequestAction());
  yield* put(resetPinErrorMessage());
  try {
    const {isMade, answer} = yield* changePin();
    if (answer) {
      yield* put(gotNewPinHash(answer.pinHash));
    }
    if (isMade) {
      if (isInFront(form)) {
        navigateBack();
      }
      showSuccessToast({
        title: answer?.confirmationMessage || translate('pin_entry_update_success_description'),
      });
    } else if (yield* select(getIsInDoubt, pins.name)) {
      yield* put(gotPinErrorMessage(translate('pin_entry_update_unclear')));
    }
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

export function* pinUpdateSaga() {
  yield* all([
    takeLeading(actions.submitNewPinAction, () => duringSession(submitNewPin)),
    followDoubts(pins),
  ]);
}
