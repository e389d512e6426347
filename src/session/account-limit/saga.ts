import {call, put, takeLatest} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {untilScreenClosed} from '#/core/untilScreenLeft';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {accountLimitLaunchVerifyIdentity, accountLimitLeaveBlockingVerify} from './actions';

/** Waits first, because no screen can open while the blocking screen or the PIN lock is displayed. */
function* launchIdentifyVerification() {
  yield* call(untilUnlocked);
  navigate({routeName: 'InterventionEntry'});
  yield* call(untilScreenClosed);
  yield* put(accountLimitLeaveBlockingVerify());
}

export function* accountLimitSaga() {
  yield* takeLatest(accountLimitLaunchVerifyIdentity, launchIdentifyVerification);
}
