import {act, fireEvent, render, screen} from '@testing-library/react';
import {recordPress} from '#/platform/presses';
import {FlatButton} from './FlatButton';

const onPress = jest.fn();
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const createButton = (text: string, loading = false) => (
  <FlatButton isGuarded loading={loading} onPress={onPress} text={text} />
);

/**
 * Taps the button at the given coordinates. Without coordinates, presses it by keyboard. Returns whether
 * `onPress` was called.
 */
function press(...place: number[]): boolean {
  recordPress(...place);
  fireEvent.click(screen.getByRole('button'));
  return onPress.mock.calls.splice(0).length === 1;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Replaces the last press of the previous test. It would seem to be in the future, because the fake clock
  // restarts at 0.
  recordPress();
});
afterEach(() => jest.useRealTimers());

test('a guarded button ignores taps until its label has been visible for 700 ms', async () => {
  const {rerender} = render(createButton('Continue'));
  for (const next of [
    createButton('Confirm'),
    createButton('Confirm', true),
    createButton('Confirm'),
  ]) {
    await wait(1000);
    rerender(next);
    await wait(600);
    expect(press(100, 800)).toBe(false);
    expect(press()).toBe(true);
    await wait(200);
    expect(press(100, 800)).toBe(true);
  }
});

test('a guarded button ignores quick taps at the same place, unless the user keeps tapping', async () => {
  render(createButton('Confirm'));
  await wait(5000);
  recordPress(100, 400);
  const counted = [];
  for (let tap = 1; tap <= 4; tap++) {
    await wait(300);
    counted.push(press(100, 410));
  }
  expect(counted).toEqual([false, false, false, true]);
  await wait(300);
  expect(press(100, 800)).toBe(true);
});

test.each([0, 100, 200, 300, 400])(
  'a guarded button that is tapped every 500 ms, starting after %i ms, reacts to the fourth tap',
  async firstMs => {
    const {rerender} = render(createButton('Done'));
    await wait(1000);
    press(100, 800);
    rerender(createButton('Confirm'));
    await wait(firstMs);
    const counted = [];
    for (let tap = 1; tap <= 4; tap++) {
      counted.push(press(100, 800));
      await wait(500);
    }
    expect(counted).toEqual([false, false, false, true]);
  },
);
