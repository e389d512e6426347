import {call, takeLatest} from '#/core/effects';
import {navigateByName} from '#/core/navigation';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {accountLimitLaunchVerifyIdentity} from './actions';

/** From the blocking screen there is no navigator yet, and at a start the PIN is still to come. */
function* launchIdentifyVerification() {
  yield* call(untilUnlocked);
  navigateByName('InterventionEntry');
}

export function* accountLimitSaga() {
  yield* takeLatest(accountLimitLaunchVerifyIdentity, launchIdentifyVerification);
}
