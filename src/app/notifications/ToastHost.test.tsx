import {act, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {showSuccessToast} from '#/core/toasts';
import {appNavigator} from '#/testing/appNavigator';
import {ToastHost} from './ToastHost';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a toast goes along with the step that it tells of, and not with the person', () => {
  appNavigator.open('PhoneEdit');
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ToastHost />
    </SafeAreaProvider>,
  );
  act(() => showSuccessToast({title: 'Saved'}));
  act(() => appNavigator.goTo('PersonalInfo'));
  act(() => jest.advanceTimersByTime(2000));
  screen.getByText('Saved');
  act(() => appNavigator.goTo('Home'));
  expect(screen.queryByText('Saved')).toBeNull();
});
