import {put, takeEvery} from '#/core/effects';
import {loggedIn, resumedSession} from '#/session/auth/actions';
import {startPollingBootstrap} from '#/session/bootstrap/actions';
import {startPollingDeviceState} from '#/session/device-state/actions';
import {notificationCapabilityUpdate, reset} from '#/session/featureActions';

function* triggerStartupTasks() {
  yield* put(startPollingBootstrap());
  yield* put(reset());
  yield* put(notificationCapabilityUpdate());
  yield* put(startPollingDeviceState());
}

/** Starts the background work of each session, after a sign-in or when a stored session is resumed. */
export function* startupTasksSaga() {
  yield* takeEvery([loggedIn, resumedSession], triggerStartupTasks);
}
