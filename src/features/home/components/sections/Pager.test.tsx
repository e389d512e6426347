import {act, fireEvent, render, screen} from '@testing-library/react';
import {View} from 'react-native';
import {isMotionReduced} from '#/platform/motion';
import {Pager} from './Pager';

jest.mock('#/platform/motion');

test.each([
  ['turn by themselves until they are stopped', false],
  ['stand still for who wants less motion, until they are started', true],
])('the pages of offers %s', async (_, wantsLessMotion) => {
  jest.useFakeTimers();
  jest.mocked(isMotionReduced).mockReturnValue(wantsLessMotion);
  const scroll = jest.fn();
  Element.prototype.scroll = scroll;
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  render(<Pager autoplay pages={[<View key="first" />, <View key="second" />]} />);

  await wait(5);
  expect(scroll).toHaveBeenCalledTimes(wantsLessMotion ? 0 : 1);
  scroll.mockClear();
  fireEvent.click(screen.getByRole('button'));
  await wait(5);
  expect(scroll).toHaveBeenCalledTimes(wantsLessMotion ? 1 : 0);
  jest.useRealTimers();
});
