import {call, put, select} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {secureStorage} from '#/platform/secureStorage';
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
