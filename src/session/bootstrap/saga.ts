import {AppState} from 'react-native';
import {requireResponse, toApiError} from '#/api/requests';
import * as api from '#/api/session';
import {bringUpToDate, isFetching, recordsChanged} from '#/core/cachedRecords';
import {cameToFront} from '#/core/cameToFront';
import {call, delay, put, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {gotNewPinHash} from '#/session/auth/actions';
import {getIsLoggedIn, getPinHash} from '#/session/auth/selectors';
import {pollDuringSession} from '#/session/duringSession';
import {processVerificationSteps, setUpdateContainer} from '#/session/featureActions';
import * as actions from './actions';

const BOOTSTRAP_POLL_INTERVAL_MS = 30_000;
const BOOTSTRAP_FRESHNESS_MS = 15_000;

/** Fetches the bootstrap payload, and stores it or the error. Shows no message. */
function* fetchPayload() {
  const previousPinHash = yield* select(getPinHash);
  yield* put(actions.startedBootstrapRequest());
  try {
    const payload = yield* requireResponse(api.bootstrap);
    const currentPinHash = yield* select(getPinHash);
    // If the PIN was changed after the request was sent, the payload may contain the old hash.
    const isOutdated = previousPinHash !== null && previousPinHash !== currentPinHash;
    if (payload.pinHash && payload.pinHash !== currentPinHash && !isOutdated) {
      yield* put(gotNewPinHash(payload.pinHash));
    }
    yield* put(actions.gotBootstrapResponse(payload));
    yield* put(processVerificationSteps(payload.verificationSteps));
    yield* put(setUpdateContainer(payload.vipPlusContainer));
    return true;
  } catch (error) {
    yield* put(actions.bootstrapError(toApiError(error)));
    return false;
  }
}

/** Fetches the bootstrap payload, or waits for a request that is already in flight. */
export function* bootstrap() {
  yield* bringUpToDate('bootstrap', fetchPayload);
}

/**
 * Refetches the bootstrap payload. If a request is already in flight, another one follows, because the first
 * response may be out of date.
 */
function* refetch() {
  if (yield* select(isFetching, 'bootstrap')) {
    yield* put(recordsChanged(['bootstrap']));
  } else {
    yield* call(bootstrap);
  }
}

/**
 * Refetches the bootstrap payload when the user returns to the app, because they may have paid or bought
 * something elsewhere.
 */
function* refetchOnReturn() {
  if (yield* select(getIsLoggedIn)) {
    yield* call(bootstrap);
  }
}

export function* watchBootstrap() {
  yield* takeEvery(actions.bootstrap, refetch);
  yield* takeEvery(cameToFront, refetchOnReturn);
}

/**
 * Whether the bootstrap payload was fetched recently. If `lastUpdated` is far in the future, the phone's
 * clock was set back, so the payload doesn't count as recent.
 */
const getIsFresh = ({bootstrap: {lastUpdated}}: RootState) =>
  lastUpdated !== null && Math.abs(Date.now() - lastUpdated) < BOOTSTRAP_FRESHNESS_MS;

function* pollBootstrap() {
  while (true) {
    if (!(yield* select(getIsFresh))) {
      yield* call(bootstrap);
    }
    // Don't poll in the background: `refetchOnReturn` fetches the payload when the user returns.
    do {
      yield* delay(BOOTSTRAP_POLL_INTERVAL_MS);
    } while (AppState.currentState === 'background');
  }
}

export function* watchStartPollingBootstrap() {
  yield* pollDuringSession(actions.startPollingBootstrap, pollBootstrap);
}
