import {call, takeEvery} from '#/core/effects';
import {navigate, waitForNavigator} from '#/core/navigation';
import {accountLimitLaunchVerifyIdentity} from './actions';

/** From the blocking screen there is no navigator yet: the gate has only just come down. */
function* launchIdentifyVerification() {
  yield* call(waitForNavigator);
  navigate({routeName: 'InterventionEntry'});
}

export function* accountLimitSaga() {
  yield* takeEvery(accountLimitLaunchVerifyIdentity, launchIdentifyVerification);
}
