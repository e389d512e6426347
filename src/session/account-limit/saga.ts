import {call, select, take, takeLatest} from '#/core/effects';
import {navigateByName, waitForNavigator} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {accountLimitLaunchVerifyIdentity} from './actions';

/** From the blocking screen there is no navigator yet, and at a start the PIN is still to come. */
function* launchIdentifyVerification() {
  if (yield* select(({auth}: RootState) => auth.mustVerifyPin)) {
    yield* take(verifiedLockScreenPin);
  }
  yield* call(waitForNavigator);
  navigateByName('InterventionEntry');
}

export function* accountLimitSaga() {
  yield* takeLatest(accountLimitLaunchVerifyIdentity, launchIdentifyVerification);
}
