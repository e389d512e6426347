import {Dimensions} from 'react-native';
import {ApiError, isRefusal} from '#/api/errors';
import {apiSaga} from '#/api/requests';
import * as api from '#/api/session';
import type {DeviceLocation, DeviceStateReport} from '#/api/types/deviceState';
import {call, delay, put, type SagaGenerator, select, takeEvery} from '#/core/effects';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {getDeviceFacts} from '#/platform/deviceFacts';
import {deviceInformation} from '#/platform/deviceInformation';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {getInstalledApps} from '#/platform/installedApps';
import {getGeolocationData} from '#/platform/location';
import {notificationPermission} from '#/platform/notificationPermission';
import {appBundleVersion, getDeviceLocationDetails} from '#/session/auth/actions';
import {duringSession, pollDuringSession} from '#/session/duringSession';
import {gotGeolocation, setDeviceState} from '#/session/featureActions';
import {startPollingDeviceState} from './actions';

export const DEVICE_STATE_POLL_INTERVAL_MS = 3_600_000;
const FIRST_RETRY_MS = 2000;

const readInstalledApps = () =>
  getInstalledApps().then(
    names => names.join(', '),
    () => '',
  );

async function collectState(appBundleVersion: string | null, location: DeviceLocation | null) {
  const [facts, apps] = await Promise.all([getDeviceFacts(), readInstalledApps()]);
  const {width, height} = Dimensions.get('window');
  return {apps, ...facts, location, appBundleVersion, screenWidth: width, screenHeight: height};
}

const getAppBundleVersion = ({auth}: RootState) => auth.appBundleVersion;

/** Sends a report to the back end. Returns false if it has to be retried. A rejected report isn't retried. */
function* sendReport(report: DeviceStateReport): SagaGenerator<boolean> {
  try {
    yield* apiSaga(api.updateDeviceState, report);
    return true;
  } catch (error) {
    if (!(error instanceof ApiError)) {
      throw error;
    }
    console.error('Error polling device state');
    return isRefusal(error);
  }
}

const areNotificationsEnabled = async () =>
  devicePlatformIs('android') ? (await notificationPermission.check()) === 'granted' : null;

function* updateDeviceState() {
  const version = yield* select(getAppBundleVersion);
  const state = yield* call(collectState, version, null);
  const isEnabled = yield* call(areNotificationsEnabled);
  yield* call(sendReport, {state: {...state, areNotificationsEnabled: isEnabled}});
}

function* pollDeviceState() {
  while (true) {
    try {
      yield* call(updateDeviceState);
    } catch (error) {
      // Continue after an error, so that the next report is still sent.
      reportError(error);
    }
    yield* delay(DEVICE_STATE_POLL_INTERVAL_MS);
  }
}

export function* watchStartPollingDeviceState() {
  yield* put(appBundleVersion(deviceInformation.getVersion()));
  yield* pollDuringSession(startPollingDeviceState, pollDeviceState);
}

function* getLocation(): SagaGenerator<DeviceLocation | null> {
  try {
    const position = yield* call(getGeolocationData, {canPromptUser: false});
    yield* put(gotGeolocation(position));
    const {longitude, latitude, altitude} = position.coords;
    return longitude && latitude ? {longitude, latitude, altitude} : null;
  } catch {
    return null;
  }
}

/** Collects the device's state and location, and stores them for later loan requests. */
function* fetchDeviceLocationDetails(): SagaGenerator<DeviceStateReport> {
  const location = yield* call(getLocation);
  const version = yield* select(getAppBundleVersion);
  const report = {state: yield* call(collectState, version, location)};
  yield* put(setDeviceState(report));
  return report;
}

function* retryUntilSent(report: DeviceStateReport) {
  for (let pause = FIRST_RETRY_MS; !(yield* call(sendReport, report)); pause *= 2) {
    yield* delay(pause);
  }
}

/**
 * Sends the phone's location, and retries until that succeeds, because the approval of a loan may depend on
 * it.
 */
export function* updateDeviceStateWithLocation() {
  const report = yield* call(fetchDeviceLocationDetails);
  yield* call(duringSession, () => retryUntilSent(report));
}

export function* deviceLocationSaga() {
  yield* takeEvery(getDeviceLocationDetails, fetchDeviceLocationDetails);
}
