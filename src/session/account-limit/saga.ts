import {call, takeEvery} from '#/core/effects';
import {navigateByName, waitForNavigator} from '#/core/navigation';
import {accountLimitLaunchVerifyIdentity} from './actions';

/** From the blocking screen there is no navigator yet: the gate has only just come down. */
function* launchIdentifyVerification() {
  yield* call(waitForNavigator);
  navigateByName('InterventionEntry');
}

export function* accountLimitSaga() {
  yield* takeEvery(accountLimitLaunchVerifyIdentity, launchIdentifyVerification);
}
