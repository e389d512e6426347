import {all, call, put, takeEvery} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {secureStorage} from '#/platform/secureStorage';
import {logOutRequestCompleted, resumedSession} from '#/session/auth/actions';
import {secretKeys} from '#/session/auth/storageKeys';
import {loadedPendingOperations} from './actions';
import {loans} from './loans';
import {watchUnconfirmed} from './watchUnconfirmed';

const deleteStored = () => secureStorage.removeItem(secretKeys.pendingOperations);

/** Restores the pending operations after a restart. If they can't be read, deletes them. */
function* restore() {
  try {
    const text = yield* call(secureStorage.getItem, secretKeys.pendingOperations);
    if (text) {
      yield* put(loadedPendingOperations(JSON.parse(text)));
    }
  } catch (error) {
    reportError(error);
    yield* call(deleteStored);
  }
}

export function* pendingOperationsSaga() {
  yield* all([
    takeEvery(resumedSession, restore),
    takeEvery(logOutRequestCompleted, deleteStored),
    call(watchUnconfirmed, loans),
  ]);
}
