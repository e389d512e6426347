import {act, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {showSuccessToast} from '#/core/toasts';
import {appNavigator} from '#/testing/appNavigator';
import {ToastHost} from './ToastHost';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

test('a toast goes along with the app, and not with the person', () => {
  appNavigator.open('PhoneEdit');
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ToastHost />
    </SafeAreaProvider>,
  );
  act(() => showSuccessToast({title: 'Made', leadsOn: true}));
  act(() => appNavigator.goTo('LoanDetails'));
  screen.getByText('Made');
  act(() => appNavigator.goTo('Home'));
  expect(screen.queryByText('Made')).toBeNull();

  act(() => showSuccessToast({title: 'Sent'}));
  screen.getByText('Sent');
  act(() => appNavigator.goTo('Repayment'));
  expect(screen.queryByText('Sent')).toBeNull();
});
