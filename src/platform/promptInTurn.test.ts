import type {PermissionStatus} from 'react-native';
import {promptInTurn} from './promptInTurn';

const settle = () => new Promise(resolve => setTimeout(resolve));

test('a request waits until the previous prompt is closed, and equal requests share one prompt', async () => {
  const results: ((result: PermissionStatus) => void)[] = [];
  const request = jest.fn(() => new Promise<PermissionStatus>(resolve => results.push(resolve)));
  const notifications = promptInTurn('notifications', request);
  const locations = [promptInTurn('location', request), promptInTurn('location', request)];
  await settle();
  expect(request).toHaveBeenCalledTimes(1);
  results[0]?.('denied');
  expect(await notifications).toBe('denied');
  await settle();
  results[1]?.('granted');
  expect(await Promise.all(locations)).toEqual(['granted', 'granted']);
  expect(request).toHaveBeenCalledTimes(2);
});

test('a request whose result was lost is repeated, and blocks no other', async () => {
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
  // The user has closed the prompt.
  document.dispatchEvent(new Event('visibilitychange'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(await results).toEqual(['granted', 'granted']);
  expect(request).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
