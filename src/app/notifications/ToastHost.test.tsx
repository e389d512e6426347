import {act, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {showSuccessToast} from '#/core/toasts';
import {appNavigator} from '#/testing/appNavigator';
import {ToastHost} from './ToastHost';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

test('a toast stays for its time, wherever the person goes', () => {
  jest.useFakeTimers();
  appNavigator.open('PhoneEdit');
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ToastHost />
    </SafeAreaProvider>,
  );
  act(() => showSuccessToast({title: 'Made'}));
  act(() => appNavigator.goTo('Home'));
  act(() => jest.advanceTimersByTime(3000));
  screen.getByText('Made');
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Made')).toBeNull();
  jest.useRealTimers();
});
