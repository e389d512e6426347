import {call, put, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {secureStorage} from '#/platform/secureStorage';
import {logOutRequestCompleted, resumedSession} from '#/session/auth/actions';
import {secretKeys} from '#/session/auth/storageKeys';
import * as actions from './actions';

const getUnderWay = ({underWay}: RootState) => underWay;

/** The app may end at any moment from here on: what was written down is told at its next start. */
function* store() {
  const text = JSON.stringify(yield* select(getUnderWay));
  yield* call(() => secureStorage.setItem(secretKeys.underWay, text).catch(() => {}));
}

export function* record(undertaking: actions.Undertaking) {
  yield* put(actions.recordUndertaking(undertaking));
  yield* call(store);
}

export function* strike(undertaking: actions.Undertaking) {
  yield* put(actions.strikeUndertaking(undertaking));
  yield* call(store);
}

async function read(): Promise<actions.Undertaking[]> {
  try {
    const stored = JSON.parse((await secureStorage.getItem(secretKeys.underWay)) ?? '[]');
    return Array.isArray(stored) ? stored.map(entry => ({...entry, isAsking: false})) : [];
  } catch {
    return [];
  }
}

function* load() {
  yield* put(actions.loadedUndertakings(yield* call(read)));
}

/** Keeps the record from one start of the app to the next, for as long as the session lasts. */
export function* watchRecord() {
  yield* takeEvery(resumedSession, load);
  yield* takeEvery(logOutRequestCompleted, () =>
    secureStorage.removeItem(secretKeys.underWay).catch(() => {}),
  );
}
