import {act, fireEvent, render, screen} from '@testing-library/react';
import {AccessibilityInfo, View} from 'react-native';
import {Pager} from './Pager';

test.each([
  ['turn by themselves until they are stopped', false],
  ['stand still for who wants less motion, until they are started', true],
])('the pages of offers %s', async (_, wantsLessMotion) => {
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(wantsLessMotion);
  const scroll = jest.fn();
  Element.prototype.scroll = scroll;
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  render(<Pager autoplay pages={[<View key="first" />, <View key="second" />]} />);

  // The device first has to report whether the user prefers reduced motion.
  await wait(0);
  await wait(5);
  expect(scroll).toHaveBeenCalledTimes(wantsLessMotion ? 0 : 1);
  scroll.mockClear();
  fireEvent.click(screen.getByRole('button'));
  await wait(5);
  expect(scroll).toHaveBeenCalledTimes(wantsLessMotion ? 1 : 0);
  jest.useRealTimers();
});
