import {put, takeEvery} from '#/core/effects';
import {loggedIn, resumedSession} from '#/session/auth/actions';
import {startPollingBootstrap} from '#/session/bootstrap/actions';
import {startPollingDeviceState} from '#/session/device-state/actions';
import {notificationCapabilityUpdate, reset} from '#/session/handover';

function* triggerStartupTasks() {
  yield* put(startPollingBootstrap());
  yield* put(reset());
  yield* put(notificationCapabilityUpdate());
  yield* put(startPollingDeviceState());
}

/** What must be set going whenever a session begins, by a sign-in or from storage. */
export function* startupTasksSaga() {
  yield* takeEvery([loggedIn, resumedSession], triggerStartupTasks);
}
