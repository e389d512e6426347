import {requireAnswer, toApiError} from '#/api/requests';
import * as api from '#/api/session';
import {cameToFront} from '#/core/cameToFront';
import {call, delay, put, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {fetched, getTouches} from '#/core/upToDate';
import {gotNewPinHash} from '#/session/auth/actions';
import {getIsLoggedIn} from '#/session/auth/selectors';
import {processVerificationSteps, setUpdateContainer} from '#/session/handover';
import {pollDuringSession} from '#/session/pollDuringSession';
import * as actions from './actions';

const BOOTSTRAP_POLL_INTERVAL_MS = 30_000;
const BOOTSTRAP_FRESHNESS_MS = 15_000;

const getPinHash = ({auth}: RootState) => auth.pinHash;

let fetches = 0;
let lastAnswered = 0;

/** Fetches the payload once. A failure is kept in the slice; nothing is shown here. */
export function* bootstrap() {
  const fetch = ++fetches;
  const touches = yield* select(getTouches, 'bootstrap');
  const formerPinHash = yield* select(getPinHash);
  yield* put(actions.startedBootstrapRequest());
  try {
    const payload = yield* requireAnswer(api.bootstrap);
    // Fetches may overtake each other, and the older answer knows nothing of the latest purchase.
    if (fetch < lastAnswered) {
      return;
    }
    lastAnswered = fetch;
    const heldPinHash = yield* select(getPinHash);
    // The PIN may have been changed since the request was sent.
    const isOutdated = formerPinHash !== null && formerPinHash !== heldPinHash;
    if (payload.pinHash && payload.pinHash !== heldPinHash && !isOutdated) {
      yield* put(gotNewPinHash(payload.pinHash));
    }
    yield* put(fetched({record: 'bootstrap', touches}));
    yield* put(actions.gotBootstrapResponse(payload));
    yield* put(processVerificationSteps(payload.verificationSteps));
    yield* put(setUpdateContainer(payload.vipPlusContainer));
  } catch (error) {
    if (fetch >= lastAnswered) {
      yield* put(actions.bootstrapError(toApiError(error)));
    }
  }
}

/** What was bought or paid elsewhere meanwhile is seen at once. */
function* refreshInFront() {
  if (yield* select(getIsLoggedIn)) {
    yield* call(bootstrap);
  }
}

export function* watchBootstrap() {
  yield* takeEvery(actions.bootstrap, bootstrap);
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
    yield* delay(BOOTSTRAP_POLL_INTERVAL_MS);
  }
}

export function* watchStartPollingBootstrap() {
  yield* pollDuringSession(actions.startPollingBootstrap, pollBootstrap);
}
