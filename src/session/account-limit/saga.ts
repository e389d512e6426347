import {call, takeLatest} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {accountLimitLaunchVerifyIdentity} from './actions';

/** While the blocking screen or the PIN lock is up, there is no navigator to open a screen in. */
function* launchIdentifyVerification() {
  yield* call(untilUnlocked);
  navigate({routeName: 'InterventionEntry'});
}

export function* accountLimitSaga() {
  yield* takeLatest(accountLimitLaunchVerifyIdentity, launchIdentifyVerification);
}
