import type {PayloadAction} from '@reduxjs/toolkit';
import {UnexpectedError} from '#/api/errors';
import {call, put, type SagaGenerator, select, takeEvery} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {matchesPinHash} from '#/platform/matchesPinHash';
import {getPinHash} from '#/session/auth/selectors';
import {bootstrap} from '#/session/bootstrap/saga';
import {completedPinEntry, incorrectPinAttempt, verifiedLockScreenPin} from './actions';

const getBootstrapError = ({bootstrap}: RootState) => bootstrap.error;

/** Returns the stored PIN hash, or fetches it with the bootstrap payload. */
function* fetchPinHash(): SagaGenerator<string | null> {
  const storedHash = yield* select(getPinHash);
  if (storedHash) {
    return storedHash;
  }
  yield* call(bootstrap);
  return yield* select(getPinHash);
}

/** Whether this is the user's PIN. False if the PIN hash can't be fetched. */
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
    const error = (yield* select(getBootstrapError)) ?? new UnexpectedError();
    yield* put(incorrectPinAttempt(error.getMessage()));
  }
}

export function* watchEnteredPin() {
  yield* takeEvery(completedPinEntry, handeLockScreenAttempt);
}
