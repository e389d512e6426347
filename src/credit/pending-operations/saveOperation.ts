import {call, put, select, takeEvery} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {secureStorage} from '#/platform/secureStorage';
import {logOutRequestCompleted, resumedSession} from '#/session/auth/actions';
import {secretKeys} from '#/session/auth/storageKeys';
import * as actions from './actions';

/** Leaves out whether requests are in flight, because they end when the app is closed. */
const getOperationsToStore = ({
  pendingOperations,
  signedPurchases,
}: RootState): actions.StoredOperations => ({
  operations: pendingOperations.map(operation => ({...operation, isInFlight: undefined})),
  purchases: signedPurchases.map(purchase => ({...purchase, isFetchingCard: undefined})),
});

/**
 * Stores the pending operations and the signed purchases on the phone, so that they survive a restart. If that fails,
 * for example because the storage is full, payments continue.
 */
export function* writeToStorage() {
  const stored = yield* select(getOperationsToStore);
  try {
    yield* call(secureStorage.setItem, secretKeys.pendingOperations, JSON.stringify(stored));
  } catch (error) {
    reportError(error);
  }
}

/** Adds or replaces an operation in the store and on the phone, so that it is kept after a restart. */
export function* saveOperation(operation: actions.PendingOperation) {
  yield* put(actions.setPendingOperation(operation));
  yield* call(writeToStorage);
}

export function* deleteOperation(operation: actions.PendingOperation) {
  yield* put(actions.removePendingOperation(operation));
  yield* call(writeToStorage);
}

const deleteFromStorage = () => secureStorage.removeItem(secretKeys.pendingOperations);

/** Restores the pending operations after a restart. If they can't be read, deletes them. */
function* restore() {
  try {
    const text = yield* call(secureStorage.getItem, secretKeys.pendingOperations);
    if (text) {
      yield* put(actions.loadedPendingOperations(JSON.parse(text)));
    }
  } catch (error) {
    reportError(error);
    yield* call(deleteFromStorage);
  }
}

export function* watchOperationStorage() {
  yield* takeEvery(resumedSession, restore);
  yield* takeEvery(logOutRequestCompleted, deleteFromStorage);
}
