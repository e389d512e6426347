import type {PermissionStatus} from 'react-native';
import {promptInTurn} from './promptInTurn';

const settle = () => new Promise(resolve => setTimeout(resolve));

test('a question waits for the answer to the one before, and is asked once', async () => {
  const answers: ((answer: PermissionStatus) => void)[] = [];
  const ask = jest.fn(() => new Promise<PermissionStatus>(resolve => answers.push(resolve)));
  const notices = promptInTurn('notices', ask);
  const places = [promptInTurn('place', ask), promptInTurn('place', ask)];
  await settle();
  expect(ask).toHaveBeenCalledTimes(1);
  answers[0]?.('denied');
  expect(await notices).toBe('denied');
  await settle();
  answers[1]?.('granted');
  expect(await Promise.all(places)).toEqual(['granted', 'granted']);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a question whose answer was lost is asked again, and holds up no other', async () => {
  jest.useFakeTimers();
  const ask = jest
    .fn(async (): Promise<PermissionStatus> => 'granted')
    .mockReturnValueOnce(new Promise(() => {}));
  const answers = Promise.all([promptInTurn('notices', ask), promptInTurn('place', ask)]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(1);
  // The person is back from the system's question.
  document.dispatchEvent(new Event('visibilitychange'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(await answers).toEqual(['granted', 'granted']);
  expect(ask).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
