import {copySecret, forgetCopiedSecret} from './copySecret';
import * as writing from './copyText';
import * as reading from './readCopiedText';

const MINUTE_MS = 60_000;

let clipboard = '';
let isInFront = true;

beforeEach(() => {
  jest.useFakeTimers();
  isInFront = true;
  jest.spyOn(writing, 'copyText').mockImplementation(async text => {
    clipboard = text;
  });
  jest
    .spyOn(reading, 'readCopiedText')
    .mockImplementation(async () => (isInFront ? clipboard : ''));
});
afterEach(() => jest.useRealTimers());

test('a secret leaves the clipboard after a minute, or once the app is in front again', async () => {
  await copySecret('5200');
  await jest.advanceTimersByTimeAsync(MINUTE_MS - 1);
  expect(clipboard).toBe('5200');
  isInFront = false;
  await jest.advanceTimersByTimeAsync(MINUTE_MS);
  expect(clipboard).toBe('5200');
  isInFront = true;
  await jest.advanceTimersByTimeAsync(MINUTE_MS);
  expect(clipboard).toBe('');
});

test('what was copied since then stays', async () => {
  await copySecret('5200');
  clipboard = 'a poem';
  await forgetCopiedSecret();
  await jest.advanceTimersByTimeAsync(MINUTE_MS);
  expect(clipboard).toBe('a poem');
});
