import {createAction, createReducer} from '@reduxjs/toolkit';
import {call, put, select} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {secureStorage} from '#/platform/secureStorage';
import {secretKeys} from '#/session/auth/storageKeys';
import type {OperationKind, PendingOperation} from './operations';
import type {SignedPurchase} from './signedPurchases';

declare module '#/core/state' {
  interface RootState {
    pendingOperations: PendingOperation[];
  }
}

/**
 * The user's operations as they are stored on the phone. Both lists are written together, because a purchase moves from
 * the first to the second when its loan is signed.
 */
interface StoredOperations {
  operations: PendingOperation[];
  purchases: SignedPurchase[];
}

/** Adds or replaces an operation in the store. `saveOperation` also writes it to the phone's storage. */
export const setPendingOperation = createAction<PendingOperation>('pendingOperations/SET');
const removePendingOperation = createAction<PendingOperation>('pendingOperations/REMOVE');
/** Adds the operations that were stored when the app was closed. */
export const loadedPendingOperations = createAction<StoredOperations>('pendingOperations/LOADED');

const withoutOperation = (state: PendingOperation[], {kind, id}: PendingOperation) =>
  state.filter(operation => operation.kind !== kind || operation.id !== id);

export const pendingOperationsReducer = createReducer([] as PendingOperation[], builder => {
  builder
    .addCase(setPendingOperation, (state, {payload}) => [
      ...withoutOperation(state, payload),
      payload,
    ])
    .addCase(removePendingOperation, (state, {payload}) => withoutOperation(state, payload))
    .addCase(loadedPendingOperations, (_, {payload}) => payload.operations);
});

export const getPendingOperations = ({pendingOperations}: RootState, {name}: OperationKind) =>
  pendingOperations.filter(({kind}) => kind === name);

export const findPendingOperation = (state: RootState, kind: OperationKind, id: string) =>
  getPendingOperations(state, kind).find(operation => operation.id === id);

/**
 * Whether an operation is unchanged in the store. If not, another saga has updated, retried or removed it in
 * the meantime.
 */
export const isUnchanged = ({pendingOperations}: RootState, operation: PendingOperation): boolean =>
  pendingOperations.includes(operation);

/** Leaves out whether requests are in flight, because they end when the app is closed. */
const getOperationsToStore = ({
  pendingOperations,
  signedPurchases,
}: RootState): StoredOperations => ({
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

export const clearStorage = () => secureStorage.removeItem(secretKeys.pendingOperations);

/** Restores the pending operations after a restart. If they can't be read, deletes them. */
export function* readFromStorage() {
  try {
    const text = yield* call(secureStorage.getItem, secretKeys.pendingOperations);
    if (text) {
      yield* put(loadedPendingOperations(JSON.parse(text)));
    }
  } catch (error) {
    reportError(error);
    yield* call(clearStorage);
  }
}

/** Adds or replaces an operation in the store and on the phone, so that it is kept after a restart. */
export function* saveOperation(operation: PendingOperation) {
  yield* put(setPendingOperation(operation));
  yield* call(writeToStorage);
}

export function* deleteOperation(operation: PendingOperation) {
  yield* put(removePendingOperation(operation));
  yield* call(writeToStorage);
}
