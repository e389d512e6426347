import {getDeviceFacts} from './deviceFacts';

const setBattery = (getBattery?: () => Promise<unknown>) =>
  Object.defineProperty(navigator, 'getBattery', {value: getBattery, configurable: true});

afterEach(() => setBattery());

test.each([
  ['reports its battery level', async () => ({level: 0.5, charging: true}), 50],
  ['refuses to report its battery', () => Promise.reject(new Error('not allowed')), null],
  ['never reports its battery', () => new Promise(() => {}), null],
  ['has no battery API', undefined, null],
])(
  'the facts about the device are available in a browser that %s',
  async (_case, getBattery, batteryLevel) => {
    setBattery(getBattery);
    expect(await getDeviceFacts()).toMatchObject({batteryLevel});
  },
);
