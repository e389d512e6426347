import {act, fireEvent, render, renderHook, screen} from '@testing-library/react';
import * as haptics from '#/platform/playHaptic';
import {wait} from '#/testing/wait';
import {HoldButton} from './HoldButton';
import {useButtonAnimation} from './useButtonAnimation';

const playHaptic = jest.spyOn(haptics, 'playHaptic').mockImplementation();

beforeEach(() => {
  jest.useFakeTimers();
  playHaptic.mockClear();
});
afterEach(() => jest.useRealTimers());

const STAGES = ['light', 'medium', 'heavy', 'success'];
const RELEASE = ['error', 'light'];

test.each([
  ['immediately', 0, ['light', ...RELEASE], 0],
  ['between the first two stages', 990, ['light', ...RELEASE], 0],
  ['in the second stage', 1890, ['light', 'medium', ...RELEASE], 0],
  ['in the third stage', 1910, STAGES, 1],
])(
  'releasing the button %s confirms only from the third stage on',
  async (_, heldMs, felt, confirmations) => {
    const onHeld = jest.fn();
    const {result} = renderHook(() => useButtonAnimation(onHeld));
    act(() => result.current.expandButton());
    await wait(heldMs);
    act(() => result.current.shrinkButton());
    await wait(5000);
    expect(onHeld).toHaveBeenCalledTimes(confirmations);
    expect(playHaptic.mock.calls.flat()).toEqual(felt);
  },
);

test('holding the button confirms once after 3400 ms, even if it is released and pressed again', async () => {
  const onHeld = jest.fn();
  const {result} = renderHook(() => useButtonAnimation(onHeld));
  act(() => result.current.expandButton());
  await wait(3390);
  expect(onHeld).not.toHaveBeenCalled();
  act(() => result.current.shrinkButton());
  act(() => result.current.expandButton());
  await wait(10);
  expect(onHeld).toHaveBeenCalledTimes(1);
  await wait(5000);
  expect(onHeld).toHaveBeenCalledTimes(1);
});

test('with a keyboard or a screen reader, a second press confirms unless it is too quick', async () => {
  const onConfirm = jest.fn();
  render(<HoldButton onConfirm={onConfirm} />);
  const press = (detail: number) => fireEvent.click(screen.getByRole('button'), {detail});
  press(1);
  press(2);
  expect(screen.queryByText('Press again to confirm')).toBeNull();
  press(0);
  expect(onConfirm).not.toHaveBeenCalled();
  screen.getByText('Press again to confirm');
  press(0);
  await wait(1000);
  press(1);
  expect(onConfirm).not.toHaveBeenCalled();
  press(0);
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('pressing a key every half second confirms on the third press', async () => {
  const onConfirm = jest.fn();
  render(<HoldButton onConfirm={onConfirm} />);
  for (const confirmations of [0, 0, 1]) {
    fireEvent.click(screen.getByRole('button'), {detail: 0});
    expect(onConfirm).toHaveBeenCalledTimes(confirmations);
    await wait(500);
  }
});
