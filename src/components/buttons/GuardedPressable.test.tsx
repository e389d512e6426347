import {act, fireEvent, render, screen} from '@testing-library/react';
import {recordPress} from '#/platform/presses';
import {FlatButton} from './FlatButton';

const onPress = jest.fn();
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const draw = (text: string, loading = false) => (
  <FlatButton isGuarded loading={loading} onPress={onPress} text={text} />
);

/** Returns whether the press counts. A press without a place is one by keyboard. */
function press(...place: number[]): boolean {
  recordPress(...place);
  fireEvent.click(screen.getByRole('button'));
  return onPress.mock.calls.splice(0).length === 1;
}

beforeEach(() => {
  jest.useFakeTimers();
  // The fake clock restarts at 0, so replace the last press of the previous test.
  recordPress();
});
afterEach(() => jest.useRealTimers());

test('a tap counts once the label has been visible for 700 ms, a key press immediately', async () => {
  const {rerender} = render(draw('Continue'));
  for (const next of [draw('Confirm'), draw('Confirm', true), draw('Confirm')]) {
    await wait(1000);
    rerender(next);
    await wait(600);
    expect(press(100, 800)).toBe(false);
    expect(press()).toBe(true);
    await wait(200);
    expect(press(100, 800)).toBe(true);
  }
});

test('quick taps on the same place count only if the user keeps tapping', async () => {
  render(draw('Confirm'));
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
  'a button that is pressed every 500 ms, first after %i ms, reacts within 2 s',
  async firstMs => {
    const {rerender} = render(draw('Done'));
    await wait(1000);
    press(100, 800);
    rerender(draw('Confirm'));
    await wait(firstMs);
    const counted = [];
    for (let tap = 1; tap <= 4; tap++) {
      counted.push(press(100, 800));
      await wait(500);
    }
    expect(counted).toEqual([false, false, false, true]);
  },
);
