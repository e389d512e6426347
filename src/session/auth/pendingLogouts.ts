import {logout} from '#/api/session';
import {call, delay, type SagaGenerator, select, take, takeLatest} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {sealedStorage} from '#/platform/sealedStorage';
import {hasLoadedStoredToken, logOutRequestCompleted, setCredentials} from './actions';
import {getAccessToken} from './selectors';
import {PENDING_LOGOUTS_KEY} from './storageKeys';

const RETRY_PAUSE_MS = 10_000;

/** Returns the tokens of sessions that have ended on this phone, but not yet in the back end. */
async function readTokens(): Promise<string[]> {
  try {
    return JSON.parse((await sealedStorage.getItem(PENDING_LOGOUTS_KEY)) || '[]');
  } catch {
    return [];
  }
}

const storeTokens = (tokens: string[]) =>
  sealedStorage.setItem(PENDING_LOGOUTS_KEY, JSON.stringify(tokens));

export async function queueLogout(token: string) {
  await storeTokens([...(await readTokens()), token]).catch(reportError);
}

let latestRequest = Promise.resolve(true);

/**
 * Waits for the logout request in flight, if there is one. If the same user signed in before the back end has
 * processed it, it could end their new session too.
 */
export function* untilLogoutSent() {
  yield* call(() => latestRequest);
}

/** Ends a session in the back end. Returns false if the request has to be retried. */
function* sendLogout(token: string): SagaGenerator<boolean> {
  latestRequest = logout(token).catch(() => false);
  const isDone = yield* call(() => latestRequest);
  if (isDone) {
    const tokens = yield* call(readTokens);
    yield* call(
      storeTokens,
      tokens.filter(pending => pending !== token),
    );
  }
  return isDone;
}

function* retryUntilSent() {
  for (let [token] = yield* call(readTokens); token; [token] = yield* call(readTokens)) {
    // Wait while a user is signed in. If it is the same user, the back end may end their new session too.
    if (yield* select(getAccessToken)) {
      yield* take(setCredentials);
    } else if (!(yield* call(sendLogout, token))) {
      yield* delay(RETRY_PAUSE_MS);
    }
  }
}

/** Sends each pending logout to the back end, and retries until that succeeds. */
export function* sendPendingLogouts() {
  yield* takeLatest([hasLoadedStoredToken, logOutRequestCompleted], retryUntilSent);
}
