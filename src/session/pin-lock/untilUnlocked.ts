import {call, select, take} from '#/core/effects';
import {waitForNavigator} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {verifiedLockScreenPin} from './actions';

/** Waits until the user has unlocked the app and screens can be opened. */
export function* untilUnlocked() {
  if (yield* select(({auth}: RootState) => auth.mustVerifyPin)) {
    yield* take(verifiedLockScreenPin);
  }
  yield* call(waitForNavigator);
}
