import {fireEvent, render, screen} from '@testing-library/react';
import {TouchDownPressable} from './TouchDownPressable';

test('a touch that presses a button triggers no click when it ends', () => {
  const onPress = jest.fn();
  const {unmount} = render(<TouchDownPressable onPress={onPress} />);
  const button = screen.getByRole('button');
  const fingers = [{identifier: 0, target: button}];
  fireEvent.touchStart(button, {touches: fingers, changedTouches: fingers});
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(fireEvent.touchEnd(button, {changedTouches: fingers})).toBe(false);

  fireEvent.click(button);
  expect(onPress).toHaveBeenCalledTimes(2);

  fireEvent.touchStart(button, {touches: fingers, changedTouches: fingers});
  unmount();
  expect(fireEvent.touchEnd(button, {changedTouches: fingers})).toBe(false);
});
