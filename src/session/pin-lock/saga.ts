import type {PayloadAction} from '@reduxjs/toolkit';
import {call, put, type SagaGenerator, select, takeEvery} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {matchesPinHash} from '#/platform/matchesPinHash';
import {completedPinEntry, incorrectPinAttempt, verifiedLockScreenPin} from './actions';

/** Whether a PIN is the person's own. Without a hash to compare it with, none is. */
export function* validatePin(pin: string): SagaGenerator<boolean> {
  const pinHash = yield* select(({auth}: RootState) => auth.pinHash);
  if (!pinHash) {
    return false;
  }
  try {
    return yield* call(matchesPinHash, pin, pinHash);
  } catch (error) {
    reportError(error);
    return false;
  }
}

function* handeLockScreenAttempt({payload}: PayloadAction<string>) {
  const isRight = yield* validatePin(payload);
  yield* put(isRight ? verifiedLockScreenPin() : incorrectPinAttempt());
}

export function* watchEnteredPin() {
  yield* takeEvery(completedPinEntry, handeLockScreenAttempt);
}
