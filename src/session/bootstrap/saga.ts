import {AppState} from 'react-native';
import {requireResponse, toApiError} from '#/api/requests';
import * as api from '#/api/session';
import {bringUpToDate, isFetching, recordsChanged} from '#/core/cachedRecords';
import {cameToFront} from '#/core/cameToFront';
import {call, delay, put, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {gotNewPinHash} from '#/session/auth/actions';
import {getIsLoggedIn, getPinHash} from '#/session/auth/selectors';
import {processVerificationSteps, setUpdateContainer} from '#/session/featureActions';
import {pollDuringSession} from '#/session/pollDuringSession';
import * as actions from './actions';

const BOOTSTRAP_POLL_INTERVAL_MS = 30_000;
const BOOTSTRAP_FRESHNESS_MS = 15_000;

/** Stores the payload or the error. Shows no message. */
function* fetchPayload() {
  const previousPinHash = yield* select(getPinHash);
  yield* put(actions.startedBootstrapRequest());
  try {
    const payload = yield* requireResponse(api.bootstrap);
    const currentPinHash = yield* select(getPinHash);
    // The PIN may have been changed since the request was sent.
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

/** Fetches the payload, or waits for a request that is already in flight. */
export function* bootstrap() {
  yield* bringUpToDate('bootstrap', fetchPayload);
}

/** Refetches the payload. A request in flight is repeated afterwards, as its response may be too old. */
function* refetch() {
  if (yield* select(isFetching, 'bootstrap')) {
    yield* put(recordsChanged(['bootstrap']));
  } else {
    yield* call(bootstrap);
  }
}

/** Refetches the payload when the user returns, because they may have paid or bought something elsewhere. */
function* refetchOnReturn() {
  if (yield* select(getIsLoggedIn)) {
    yield* call(bootstrap);
  }
}

export function* watchBootstrap() {
  yield* takeEvery(actions.bootstrap, refetch);
  yield* takeEvery(cameToFront, refetchOnReturn);
}

/** False if `lastUpdated` is far in the future, because the device's clock was set back since then. */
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
