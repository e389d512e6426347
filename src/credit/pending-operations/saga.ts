import {all, call, takeEvery} from '#/core/effects';
import {logOutRequestCompleted, resumedSession} from '#/session/auth/actions';
import {loans} from './loans';
import {clearStorage, readFromStorage} from './pendingOperations';
import {watchUnconfirmed} from './watchUnconfirmed';

export function* pendingOperationsSaga() {
  yield* all([
    takeEvery(resumedSession, readFromStorage),
    takeEvery(logOutRequestCompleted, clearStorage),
    call(watchUnconfirmed, loans),
  ]);
}
