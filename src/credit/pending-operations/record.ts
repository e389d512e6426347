import {NoResponseError} from '#/api/errors';
import {withTimeout} from '#/api/withTimeout';
import {all, call, put, select, take, takeEvery, takeLatest} from '#/core/effects';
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
  saveForNextLogin,
  withWords,
} from './pendingAfterLogout';

const LONGEST_WAIT_MS = 15_000;

const getUnderWay = ({pendingOperations}: RootState) => pendingOperations;
const getPerson = ({bootstrap}: RootState) => bootstrap.payload?.user?.uuid;

/** Somebody has signed in, and what they may have left behind isn't in the record yet. */
let isIncomplete = false;
/** The storage took nothing, as when it is full. Nobody is kept from paying by that. */
let isUnwritten = false;

/** The app may end at any moment from here on: what was written down is told at its next start. */
function* store() {
  if (isIncomplete) {
    return;
  }
  const pendingOperations = yield* select(getUnderWay);
  const person = yield* select(getPerson);
  try {
    yield* call(
      secureStorage.setItem,
      secretKeys.pendingOperations,
      JSON.stringify(pendingOperations),
    );
    if (person) {
      yield* call(saveForNextLogin, person, pendingOperations);
    }
    isUnwritten = false;
  } catch {
    isUnwritten = true;
  }
}

function* storeUnwritten() {
  if (isUnwritten) {
    yield* call(store);
  }
}

export function* saveOperation(operation: actions.PendingOperation) {
  yield* put(actions.setPendingOperation(operation));
  yield* call(store);
}

export function* deleteOperation(operation: actions.PendingOperation) {
  yield* put(actions.removePendingOperation(operation));
  yield* call(store);
}

/** The record of this session. Missing until it was complete once. */
async function read(): Promise<actions.PendingOperation[] | undefined> {
  try {
    const stored: actions.PendingOperation[] = JSON.parse(
      (await secureStorage.getItem(secretKeys.pendingOperations)) || 'null',
    );
    return stored?.map(operation => ({...operation, isAsking: false}));
  } catch {
    return undefined;
  }
}

/** The back end tells who has signed in. */
function* findPerson() {
  if (!(yield* select(getPerson))) {
    yield* take(gotBootstrapResponse);
  }
  return yield* select(getPerson);
}

function* restoreAfterLogin() {
  isIncomplete = yield* call(hasSavedOperations);
  try {
    const person = yield* call(findPerson);
    const left = person ? yield* call(findSavedOperations, person) : [];
    yield* put(actions.loadedPendingOperations(yield* all(left.map(withWords))));
  } finally {
    isIncomplete = false;
  }
  yield* call(store);
}

function* load() {
  const stored = yield* call(read);
  if (stored) {
    yield* put(actions.loadedPendingOperations(stored));
  } else {
    yield* call(restoreAfterLogin);
  }
}

function* requirePerson() {
  if (!(yield* select(getPerson))) {
    yield* call(bootstrap);
  }
  if (!(yield* select(getPerson))) {
    throw new NoResponseError();
  }
}

/** Fails when nobody can tell what the person has left behind. */
export function* untilRecordIsComplete() {
  if (isIncomplete) {
    yield* withTimeout(LONGEST_WAIT_MS, function* () {
      yield* all([call(requirePerson), take(actions.loadedPendingOperations)]);
    });
  }
}

/** Keeps the record from one start of the app to the next, and without its words after a logout. */
export function* watchRecord() {
  yield* takeLatest(loggedIn, restoreAfterLogin);
  yield* takeLatest(resumedSession, load);
  yield* takeEvery(gotBootstrapResponse, storeUnwritten);
  yield* takeEvery(logOutRequestCompleted, () =>
    secureStorage.removeItem(secretKeys.pendingOperations).catch(() => {}),
  );
}
