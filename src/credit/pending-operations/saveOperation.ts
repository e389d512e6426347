import {NoResponseError} from '#/api/errors';
import {withTimeout} from '#/api/withTimeout';
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {secureStorage} from '#/platform/secureStorage';
import {loggedIn, logOutRequestCompleted, resumedSession} from '#/session/auth/actions';
import {secretKeys} from '#/session/auth/storageKeys';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {bootstrap} from '#/session/bootstrap/saga';
import * as actions from './actions';
import {
  findSavedOperations,
  hasSavedOperations,
  isUnreadable,
  restoreDescription,
  restorePurchase,
  saveForNextLogin,
  UNREADABLE,
} from './pendingAfterLogout';
import {requireKnownFormat, type StoredOperations, toStored} from './storedOperations';

const RESTORE_TIMEOUT_MS = 15_000;

/** Leaves out whether requests are in flight, because they end when the app is closed. */
const getOperationsToStore = ({pendingOperations, signedPurchases}: RootState) =>
  toStored(
    pendingOperations.map(operation => ({...operation, isInFlight: undefined})),
    signedPurchases.map(purchase => ({...purchase, isFetchingCard: undefined})),
  );
const getUserUuid = ({bootstrap}: RootState) => bootstrap.payload?.user?.uuid;

/**
 * Whether the stored operations have been read since the app's start or the login. Until then, nothing is
 * written, because that would delete them.
 *
 * - `reading`: new operations have to wait.
 * - `unreadable`: the phone has failed to read them. The app retries after each refetch of the bootstrap
 *   payload. New operations needn't wait.
 */
let storageState: 'read' | 'reading' | 'unreadable' = 'read';
/**
 * Whether the last write to the storage failed, for example because it is full. The write is retried after
 * each refetch of the bootstrap payload. Payments continue in the meantime.
 */
let hasUnsavedChanges = false;

/** Stores the pending operations and the signed purchases on the phone, so that they survive a restart. */
export function* writeToStorage() {
  const stored = yield* select(getOperationsToStore);
  // Keep operations in an unknown format until the user has closed the alert about them.
  if (storageState !== 'read' || stored.operations.some(isUnreadable)) {
    return;
  }
  const userUuid = yield* select(getUserUuid);
  try {
    yield* call(secureStorage.setItem, secretKeys.pendingOperations, JSON.stringify(stored));
    if (userUuid) {
      yield* call(saveForNextLogin, userUuid, getOperationsToStore);
    }
    hasUnsavedChanges = false;
  } catch {
    hasUnsavedChanges = true;
  }
}

function* retryWriting() {
  if (hasUnsavedChanges) {
    yield* call(writeToStorage);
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

/**
 * Returns the stored operations, or undefined if there are none or they can't be read. In that case, the copy
 * for the next login is used. After a login, none are stored until `restore` has finished, so they are missing
 * if the app was closed before that.
 */
async function readFromStorage(): Promise<StoredOperations | undefined> {
  try {
    const text = await secureStorage.getItem(secretKeys.pendingOperations);
    return text ? requireKnownFormat(JSON.parse(text)) : undefined;
  } catch (error) {
    reportError(error);
  }
}

/** Waits for the user's uuid. Only the bootstrap payload contains it, and sometimes a payload lacks it. */
function* untilUserUuidReceived(): SagaGenerator<string> {
  let userUuid = yield* select(getUserUuid);
  while (!userUuid) {
    yield* take(gotBootstrapResponse);
    userUuid = yield* select(getUserUuid);
  }
  return userUuid;
}

/**
 * Reads the operations that were saved at the user's last logout. If the phone fails to read them, informs the
 * user and retries later.
 */
function* untilSavedOperationsRead(userUuid: string): SagaGenerator<StoredOperations> {
  while (true) {
    try {
      return yield* call(findSavedOperations, userUuid);
    } catch (error) {
      if (storageState !== 'unreadable') {
        storageState = 'unreadable';
        reportError(error);
        const operation = yield* call(restoreDescription, UNREADABLE);
        yield* put(actions.loadedPendingOperations(toStored([operation], [])));
      }
      yield* take(gotBootstrapResponse);
    }
  }
}

function* readAfterLogin(): SagaGenerator<StoredOperations> {
  if (!(yield* call(hasSavedOperations))) {
    return toStored([], []);
  }
  const userUuid = yield* call(untilUserUuidReceived);
  const saved = yield* call(untilSavedOperationsRead, userUuid);
  const {operations, purchases} = yield* all({
    operations: all(saved.operations.map(restoreDescription)),
    purchases: all(saved.purchases.map(restorePurchase)),
  });
  return toStored(operations, purchases);
}

function* readAfterRestart(): SagaGenerator<StoredOperations> {
  return (yield* call(readFromStorage)) ?? (yield* call(readAfterLogin));
}

/**
 * Restores the pending operations. If the user logs out before they were read, nothing is written until the
 * next login.
 */
function* restore(read: () => SagaGenerator<StoredOperations>) {
  storageState = 'reading';
  const stored = yield* call(read);
  storageState = 'read';
  yield* put(actions.loadedPendingOperations(stored));
  // Operations that were saved before the user's uuid was known lack their copy for the next login.
  yield* call(untilUserUuidReceived);
  yield* call(writeToStorage);
}

function* requireUser() {
  if (!(yield* select(getUserUuid))) {
    yield* call(bootstrap);
  }
  if (!(yield* select(getUserUuid))) {
    throw new NoResponseError();
  }
}

/**
 * Waits until the pending operations are restored. Throws if that fails, for example when the phone is
 * offline.
 */
export function* untilOperationsRestored() {
  if (storageState === 'reading') {
    yield* withTimeout(RESTORE_TIMEOUT_MS, function* () {
      yield* all([call(requireUser), take(actions.loadedPendingOperations)]);
    });
  }
}

/**
 * Restores the pending operations when the app starts and after a login. At logout, deletes them, except for
 * the copy that is kept for the user's next session.
 */
export function* watchOperationStorage() {
  yield* takeLatest(loggedIn, () => restore(readAfterLogin));
  yield* takeLatest(resumedSession, () => restore(readAfterRestart));
  yield* takeEvery(gotBootstrapResponse, retryWriting);
  yield* takeEvery(logOutRequestCompleted, () => {
    // The store is empty now. If it were written before the next login has restored the saved operations, they
    // would be lost.
    hasUnsavedChanges = false;
    return secureStorage.removeItem(secretKeys.pendingOperations).catch(() => {});
  });
}
