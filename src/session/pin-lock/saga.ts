import type {PayloadAction} from '@reduxjs/toolkit';
import {NoResponseError} from '#/api/errors';
import {call, put, type SagaGenerator, select, takeEvery} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {matchesPinHash} from '#/platform/matchesPinHash';
import {getPinHash} from '#/session/auth/selectors';
import {bootstrap} from '#/session/bootstrap/saga';
import {completedPinEntry, incorrectPinAttempt, verifiedLockScreenPin} from './actions';

const getBootstrapError = ({bootstrap}: RootState) => bootstrap.error;

/** What PINs are compared with. Where the phone has not kept it, the payload brings it. */
function* fetchPinHash(): SagaGenerator<string | null> {
  const held = yield* select(getPinHash);
  if (held) {
    return held;
  }
  yield* call(bootstrap);
  return yield* select(getPinHash);
}

/** Whether a PIN is the person's own. Without a hash to compare it with, none is. */
export function* validatePin(pin: string): SagaGenerator<boolean> {
  const pinHash = yield* call(fetchPinHash);
  try {
    return Boolean(pinHash) && (yield* call(matchesPinHash, pin, pinHash as string));
  } catch (error) {
    reportError(error);
    return false;
  }
}

function* handeLockScreenAttempt({payload}: PayloadAction<string>) {
  if (yield* validatePin(payload)) {
    yield* put(verifiedLockScreenPin());
  } else if (yield* select(getPinHash)) {
    yield* put(incorrectPinAttempt());
  } else {
    const error = (yield* select(getBootstrapError)) ?? new NoResponseError();
    yield* put(incorrectPinAttempt(error.getMessage()));
  }
}

export function* watchEnteredPin() {
  yield* takeEvery(completedPinEntry, handeLockScreenAttempt);
}
