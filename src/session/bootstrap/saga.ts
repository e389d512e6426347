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

/** A failure is kept in the slice; nothing is shown here. */
function* fetchPayload() {
  const formerPinHash = yield* select(getPinHash);
  yield* put(actions.startedBootstrapRequest());
  try {
    const payload = yield* requireResponse(api.bootstrap);
    const heldPinHash = yield* select(getPinHash);
    // The PIN may have been changed since the request was sent.
    const isOutdated = formerPinHash !== null && formerPinHash !== heldPinHash;
    if (payload.pinHash && payload.pinHash !== heldPinHash && !isOutdated) {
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

/** Brings the payload, or waits for it if it is on its way. */
export function* bootstrap() {
  yield* bringUpToDate('bootstrap', fetchPayload);
}

/** Whoever asks for it knows of a change: an answer that is on its way may not. */
function* refresh() {
  if (yield* select(isFetching, 'bootstrap')) {
    yield* put(recordsChanged(['bootstrap']));
  } else {
    yield* call(bootstrap);
  }
}

/** What was bought or paid elsewhere meanwhile is seen at once. */
function* refreshInFront() {
  if (yield* select(getIsLoggedIn)) {
    yield* call(bootstrap);
  }
}

export function* watchBootstrap() {
  yield* takeEvery(actions.bootstrap, refresh);
  yield* takeEvery(cameToFront, refreshInFront);
}

/** `lastUpdated` can be in the future if the clock was set back. It is useless then. */
const getIsFresh = ({bootstrap: {lastUpdated}}: RootState) =>
  lastUpdated !== null && Math.abs(Date.now() - lastUpdated) < BOOTSTRAP_FRESHNESS_MS;

function* pollBootstrap() {
  while (true) {
    if (!(yield* select(getIsFresh))) {
      yield* call(bootstrap);
    }
    // Whoever comes back to the app has it fetched at once.
    do {
      yield* delay(BOOTSTRAP_POLL_INTERVAL_MS);
    } while (AppState.currentState === 'background');
  }
}

export function* watchStartPollingBootstrap() {
  yield* pollDuringSession(actions.startPollingBootstrap, pollBootstrap);
}
