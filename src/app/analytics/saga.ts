import type {PayloadAction} from '@reduxjs/toolkit';
import {watchPushMessages} from '#/app/notifications/saga';
import {type AnalyticsEvent, emitAnalyticEventAction} from '#/core/analytics';
import {all, call, fork, select, take, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {analytics} from '#/platform/analytics';
import {crashReports} from '#/platform/crashReports';
import {deviceInformation} from '#/platform/deviceInformation';
import {fraudSignals} from '#/platform/fraudSignals';
import {remoteConfiguration} from '#/platform/remoteConfiguration';
import {logOutRequestCompleted, setFirebaseProperties} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';

const getUserUuid = ({bootstrap}: RootState) => bootstrap.payload?.user?.uuid || null;

const getAnalyticsUserProperties = (state: RootState) => {
  const {payload} = state.bootstrap;
  return {
    uuid: getUserUuid(state) ?? state.auth.temporaryUserUuid,
    is_admin: payload ? String(Boolean(payload.user?.admin)) : null,
    version_code: deviceInformation.getBuildNumber(),
    version: deviceInformation.getVersion(),
  };
};

function emitAnalyticEvent({payload: {name, params}}: PayloadAction<AnalyticsEvent>) {
  analytics.logEvent(name.toLowerCase(), params);
}

function* setFirebaseUserProperties() {
  const properties = yield* select(getAnalyticsUserProperties);
  analytics.setUserProperties(properties);
  if (properties.uuid) {
    analytics.setUserId(properties.uuid);
    crashReports.setUserId(properties.uuid);
  }
}

export function* analyticsMessagingSaga() {
  yield* all([
    takeEvery(emitAnalyticEventAction, emitAnalyticEvent),
    takeEvery(setFirebaseProperties, setFirebaseUserProperties),
    call(watchPushMessages),
  ]);
}

/** Runs the worker once after each login, as soon as the bootstrap payload contains the user's uuid. */
function* forEachUser(worker: (userUuid: string) => unknown) {
  let current: string | null = null;
  yield* takeEvery([gotBootstrapResponse, logOutRequestCompleted], function* () {
    const userUuid = yield* select(getUserUuid);
    if (userUuid !== current) {
      current = userUuid;
      if (userUuid) {
        yield* call(worker, userUuid);
      }
    }
  });
}

export function* watchSetFirebaseUserProperties() {
  yield* fork(forEachUser, setFirebaseUserProperties);
  yield* take(gotBootstrapResponse);
  yield* call(remoteConfiguration.initialize);
}

export function* watchSetSiftUserProperties() {
  yield* call(forEachUser, fraudSignals.setUserId);
}
