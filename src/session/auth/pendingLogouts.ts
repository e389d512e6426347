import {logout} from '#/api/session';
import {call, delay, type SagaGenerator, select, take, takeLatest} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {sealedStorage} from '#/platform/sealedStorage';
import {hasLoadedStoredToken, logOutRequestCompleted, setCredentials} from './actions';
import {getAccessToken} from './selectors';
import {UNTOLD_KEY} from './storageKeys';

const PAUSE_MS = 10_000;

/** The tokens of sessions that have ended here, and of which the back end hasn't heard. */
async function readUntold(): Promise<string[]> {
  try {
    return JSON.parse((await sealedStorage.getItem(UNTOLD_KEY)) || '[]');
  } catch {
    return [];
  }
}

const storeUntold = (tokens: string[]) => sealedStorage.setItem(UNTOLD_KEY, JSON.stringify(tokens));

export async function queueLogout(token: string) {
  await storeUntold([...(await readUntold()), token]).catch(reportError);
}

/** Returns whether the back end has heard of it. */
function* sendLogout(token: string): SagaGenerator<boolean> {
  const isHeard = yield* call(() => logout(token).catch(() => false));
  if (isHeard) {
    const tokens = yield* call(readUntold);
    yield* call(
      storeUntold,
      tokens.filter(untold => untold !== token),
    );
  }
  return isHeard;
}

function* retryUntilSent() {
  for (let [token] = yield* call(readUntold); token; [token] = yield* call(readUntold)) {
    // The back end may end all sessions of a person, and they may have come back meanwhile.
    if (yield* select(getAccessToken)) {
      yield* take(setCredentials);
    } else if (!(yield* call(sendLogout, token))) {
      yield* delay(PAUSE_MS);
    }
  }
}

/** Tells the back end of each logout, however long that takes. */
export function* sendPendingLogouts() {
  yield* takeLatest([hasLoadedStoredToken, logOutRequestCompleted], retryUntilSent);
}
