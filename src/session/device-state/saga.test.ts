import type {DeviceStateReport} from '#/api/types/deviceState';
import {logOutRequestCompleted, setCredentials} from '#/session/auth/actions';
import {startPollingDeviceState, updateDeviceLocation} from '#/session/device-state/actions';
import {DEVICE_STATE_POLL_INTERVAL_MS} from '#/session/device-state/saga';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';

const getReports = () => backEnd.requests.map(({body}) => (body as DeviceStateReport).state);
const coords = {longitude: -99.13, latitude: 19.43, altitude: 2240, accuracy: 12};
let position: typeof coords | undefined;

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses = {'device/state': {}};
  Object.defineProperty(navigator, 'geolocation', {
    configurable: true,
    value: {
      getCurrentPosition: (found: PositionCallback, failed: PositionErrorCallback) =>
        position
          ? found({coords: position} as never)
          : failed({code: 1, message: 'denied'} as never),
    },
  });
});

test('the device state is reported every hour until the session ends', async () => {
  const {dispatch} = createStore();
  dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  dispatch(startPollingDeviceState());
  dispatch(startPollingDeviceState());
  await wait();
  expect(getReports()).toHaveLength(1);
  expect(getReports()[0]).toMatchObject({
    apps: '',
    location: null,
    areNotificationsEnabled: null,
    appBundleVersion: '1.0.0',
    carrier: null,
  });
  await wait(DEVICE_STATE_POLL_INTERVAL_MS);
  expect(getReports()).toHaveLength(2);
  dispatch(logOutRequestCompleted());
  await wait(DEVICE_STATE_POLL_INTERVAL_MS);
  expect(getReports()).toHaveLength(2);
});

test.each([
  ['a known position', coords, {longitude: -99.13, latitude: 19.43, altitude: 2240}],
  ['an incomplete position', {...coords, longitude: 0}, null],
  ['no permission', undefined, null],
])(
  'the device state for loan requests contains no incomplete location: %s',
  async (_name, found, location) => {
    position = found;
    const {dispatch, getState} = createStore();
    dispatch(updateDeviceLocation());
    await wait();
    expect(getReports()).toHaveLength(1);
    expect(getReports()[0]?.location).toEqual(location);
    expect(getReports()[0]).not.toHaveProperty('areNotificationsEnabled');
    // The report is also stored for loan requests.
    expect(getState().signup.deviceState?.state).toEqual(getReports()[0]);
    expect(getState().signup.latitude).toBe(found?.latitude ?? null);
  },
);

test('a failed report of the device location is retried until the session ends', async () => {
  position = coords;
  backEnd.responses = {'device/state': {status: 500}};
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const {dispatch} = createStore();
  dispatch(updateDeviceLocation());
  await wait();
  expect(getReports()).toHaveLength(1);
  await wait(2000);
  expect(getReports()).toHaveLength(2);
  expect(getReports()[1]).toEqual(getReports()[0]);
  dispatch(logOutRequestCompleted());
  await wait(60_000);
  expect(getReports()).toHaveLength(2);
});

test('a rejected report of the device location is not retried', async () => {
  backEnd.responses = {'device/state': {status: 400}};
  jest.spyOn(console, 'error').mockImplementation(() => {});
  createStore().dispatch(updateDeviceLocation());
  await wait(60_000);
  expect(getReports()).toHaveLength(1);
});
