import type {PermissionStatus} from 'react-native';
import {promptInTurn} from './promptInTurn';

const waitForCallbacks = () => new Promise(resolve => setTimeout(resolve));

test('permission prompts open one after the other, and only once for each permission', async () => {
  const results: ((result: PermissionStatus) => void)[] = [];
  const request = jest.fn(() => new Promise<PermissionStatus>(resolve => results.push(resolve)));
  const notifications = promptInTurn('notifications', request);
  const locations = [promptInTurn('location', request), promptInTurn('location', request)];
  await waitForCallbacks();
  expect(request).toHaveBeenCalledTimes(1);
  results[0]?.('denied');
  expect(await notifications).toBe('denied');
  await waitForCallbacks();
  results[1]?.('granted');
  expect(await Promise.all(locations)).toEqual(['granted', 'granted']);
  expect(request).toHaveBeenCalledTimes(2);
});

test('a permission request is repeated if its result was lost', async () => {
  jest.useFakeTimers();
  const request = jest
    .fn(async (): Promise<PermissionStatus> => 'granted')
    .mockReturnValueOnce(new Promise(() => {}));
  const results = Promise.all([
    promptInTurn('notifications', request),
    promptInTurn('location', request),
  ]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(request).toHaveBeenCalledTimes(1);
  // Simulate that the user has closed the prompt and is back in the app.
  document.dispatchEvent(new Event('visibilitychange'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(await results).toEqual(['granted', 'granted']);
  expect(request).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
