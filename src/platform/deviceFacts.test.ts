import {getDeviceFacts} from './deviceFacts';

const setBattery = (getBattery?: () => Promise<unknown>) =>
  Object.defineProperty(navigator, 'getBattery', {value: getBattery, configurable: true});

afterEach(() => setBattery());

test.each([
  ['answers', async () => ({level: 0.5, charging: true}), 50],
  ['refuses', () => Promise.reject(new Error('not allowed')), null],
  ['never answers', () => new Promise(() => {}), null],
  ['has no battery', undefined, null],
])('the facts come from a browser that %s', async (_case, getBattery, batteryLevel) => {
  setBattery(getBattery);
  expect(await getDeviceFacts()).toMatchObject({batteryLevel});
});
