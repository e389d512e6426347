import {accountLimitSaga} from '#/session/account-limit/saga';
import {credentialsSaga} from '#/session/auth/saga';
import {watchBootstrap, watchStartPollingBootstrap} from '#/session/bootstrap/saga';
import {watchEnteredPin} from '#/session/pin-lock/saga';
import {watchLogin} from '#/session/pin-login/saga';
import {startupTasksSaga} from '#/session/startupTasks';

/** The sagas of the app. Where several wait for the same action, they answer in this order. */
export const sagas: (() => Generator)[] = [
  accountLimitSaga,
  credentialsSaga,
  startupTasksSaga,
  watchBootstrap,
  watchEnteredPin,
  watchLogin,
  watchStartPollingBootstrap,
];
