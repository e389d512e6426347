import {ApiError, GenericError} from '#/api/errors';
import {apiSaga} from '#/api/requests';
import * as api from '#/api/session';
import {call, delay, put, select, takeEvery} from '#/core/effects';
import {reportError} from '#/core/reportError';
import {SessionEnded} from '#/core/sessionEnded';
import type {RootState} from '#/core/state';
import {gotNewPinHash} from '#/session/auth/actions';
import {processVerificationSteps, setUpdateContainer} from '#/session/handover';
import {pollDuringSession} from '#/session/pollDuringSession';
import * as actions from './actions';

export const BOOTSTRAP_POLL_INTERVAL_MS = 30_000;
export const BOOTSTRAP_FRESHNESS_MS = 15_000;

let fetches = 0;
let lastAnswered = 0;

/** Fetches the payload once. A failure is kept in the slice; nothing is shown here. */
export function* bootstrap() {
  const fetch = ++fetches;
  yield* put(actions.startedBootstrapRequest());
  try {
    const payload = yield* apiSaga(api.bootstrap);
    if (!payload) {
      throw new GenericError();
    }
    // Fetches may overtake each other, and the older answer knows nothing of the latest purchase.
    if (fetch < lastAnswered) {
      return;
    }
    lastAnswered = fetch;
    yield* put(actions.gotBootstrapResponse(payload));
    yield* put(processVerificationSteps(payload.verificationSteps));
    yield* put(setUpdateContainer(payload.vipPlusContainer));
    const heldPinHash = yield* select(({auth}: RootState) => auth.pinHash);
    if (payload.pinHash && payload.pinHash !== heldPinHash) {
      yield* put(gotNewPinHash(payload.pinHash));
    }
  } catch (error) {
    if (error instanceof SessionEnded || fetch < lastAnswered) {
      return;
    }
    if (!(error instanceof ApiError)) {
      reportError(error);
    }
    yield* put(actions.bootstrapError(error instanceof ApiError ? error : new GenericError()));
  }
}

export function* watchBootstrap() {
  yield* takeEvery(actions.bootstrap, bootstrap);
}

/** A payload from the future, which a clock that was set back leaves, is not fresh. */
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
