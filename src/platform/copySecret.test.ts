import {copySecret, forgetCopiedSecret} from './copySecret';
import * as copying from './copyText';
import * as reading from './readCopiedText';

const MINUTE_MS = 60_000;

let clipboard = '';
let isInForeground = true;

beforeEach(() => {
  jest.useFakeTimers();
  isInForeground = true;
  jest.spyOn(copying, 'copyText').mockImplementation(async text => {
    clipboard = text;
  });
  jest
    .spyOn(reading, 'readCopiedText')
    .mockImplementation(async () => (isInForeground ? clipboard : ''));
});
afterEach(() => jest.useRealTimers());

test('a copied secret is removed from the clipboard after a minute, if the user is in the app', async () => {
  await copySecret('5200');
  await jest.advanceTimersByTimeAsync(MINUTE_MS - 1);
  expect(clipboard).toBe('5200');
  isInForeground = false;
  await jest.advanceTimersByTimeAsync(MINUTE_MS);
  expect(clipboard).toBe('5200');
  isInForeground = true;
  await jest.advanceTimersByTimeAsync(MINUTE_MS);
  expect(clipboard).toBe('');
});

test('a text that was copied after a secret stays on the clipboard', async () => {
  await copySecret('5200');
  clipboard = 'a poem';
  await forgetCopiedSecret();
  await jest.advanceTimersByTimeAsync(MINUTE_MS);
  expect(clipboard).toBe('a poem');
});
