import {call, put, takeLatest} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {untilScreenClosed} from '#/core/untilScreenLeft';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {accountLimitLaunchVerifyIdentity, accountLimitLeaveBlockingVerify} from './actions';

/**
 * Opens the identity verification. Waits until the blocking screen and the PIN lock are closed, because no
 * other screen can open before that.
 */
function* launchIdentifyVerification() {
  yield* call(untilUnlocked);
  navigate({routeName: 'InterventionEntry'});
  yield* call(untilScreenClosed);
  yield* put(accountLimitLeaveBlockingVerify());
}

export function* accountLimitSaga() {
  yield* takeLatest(accountLimitLaunchVerifyIdentity, launchIdentifyVerification);
}
