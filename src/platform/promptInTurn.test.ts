import type {PermissionStatus} from 'react-native';
import {wait} from '#/testing/wait';
import {promptInTurn} from './promptInTurn';

beforeEach(() => jest.useFakeTimers());

test('permission prompts open one after the other, and only once for each permission', async () => {
  const results: ((result: PermissionStatus) => void)[] = [];
  const request = jest.fn(() => new Promise<PermissionStatus>(resolve => results.push(resolve)));
  const notifications = promptInTurn('notifications', request);
  const locations = [promptInTurn('location', request), promptInTurn('location', request)];
  await wait();
  expect(request).toHaveBeenCalledTimes(1);
  results[0]?.('denied');
  expect(await notifications).toBe('denied');
  await wait();
  results[1]?.('granted');
  expect(await Promise.all(locations)).toEqual(['granted', 'granted']);
  expect(request).toHaveBeenCalledTimes(2);
});

test('a permission request is repeated if its result was lost', async () => {
  const request = jest
    .fn(async (): Promise<PermissionStatus> => 'granted')
    .mockReturnValueOnce(new Promise(() => {}));
  const results = Promise.all([
    promptInTurn('notifications', request),
    promptInTurn('location', request),
  ]);
  await wait(60_000);
  expect(request).toHaveBeenCalledTimes(1);
  // Simulate that the user has closed the prompt and is back in the app.
  document.dispatchEvent(new Event('visibilitychange'));
  await wait(1000);
  expect(await results).toEqual(['granted', 'granted']);
  expect(request).toHaveBeenCalledTimes(3);
});
