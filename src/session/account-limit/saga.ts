import {call, put, takeLatest} from '#/core/effects';
import {navigate} from '#/core/navigation';
import {untilScreenClosed} from '#/core/untilScreenLeft';
import {untilUnlocked} from '#/session/pin-lock/untilUnlocked';
import {accountLimitLaunchVerifyIdentity, accountLimitLeaveBlockingVerify} from './actions';

/**
 * Opens the identity verification once the blocking screen and the PIN lock no longer replace the navigator.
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
