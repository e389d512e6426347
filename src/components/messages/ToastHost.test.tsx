import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen} from '@testing-library/react';
import type {ReactNode} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {FooterSpace} from '#/components/screens/ScreenFooter';
import {navigateBack, navigateByName, navigationRef} from '#/core/navigation';
import {hideToasts, showErrorToast, showSuccessToast, showToast, type Toast} from '#/core/toasts';
import {wait} from '#/testing/wait';
import {SafeAreaViewWithError} from './SafeAreaViewWithError';
import {ToastHost} from './ToastHost';

const insets = {top: 47, left: 0, right: 0, bottom: 34};

const App = ({children}: {children?: ReactNode}) => (
  <SafeAreaInsetsContext value={insets}>
    {children}
    <ToastHost />
  </SafeAreaInsetsContext>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a toast closes after 4 s or when it is pressed', async () => {
  render(<App />);
  act(() => showSuccessToast({title: 'Made'}));
  await wait(3000);
  act(() => showSuccessToast({title: 'Sent'}));
  expect(screen.queryByText('Made')).toBeNull();
  await wait(3000);
  screen.getByText('Sent');
  await wait(1000);
  expect(screen.queryByText('Sent')).toBeNull();

  act(() => showErrorToast({title: 'Refused'}));
  fireEvent.click(screen.getByRole('alert'));
  expect(screen.queryByText('Refused')).toBeNull();
});

test('hiding a toast does not hide the toast that has replaced it', () => {
  const made: Toast = {type: 'success', title: 'Made'};
  render(<App />);
  act(() => showToast(made));
  act(() => showErrorToast({title: 'Refused'}));
  act(() => hideToasts(made));
  screen.getByText('Refused');
  act(() => showToast(made));
  act(() => hideToasts(made));
  expect(screen.queryByText('Made')).toBeNull();
});

test('a toast floats above the footer of the current screen', () => {
  const Stack = createStackNavigator();
  render(
    <App>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{animation: 'none'}}>
          <Stack.Screen name="Home">{() => <FooterSpace height={64} />}</Stack.Screen>
          <Stack.Screen name="Plain">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </App>,
  );
  const getBottom = () => {
    const place = screen.getByRole('status').parentElement as HTMLElement;
    return getComputedStyle(place).bottom;
  };
  act(() => showSuccessToast({title: 'Made'}));
  expect(getBottom()).toBe('98px');
  act(() => void navigateByName('Plain'));
  expect(getBottom()).toBe('34px');
  act(() => void navigateBack());
  expect(getBottom()).toBe('98px');
});

test('a toast over a sheet stays when the sheet closes', () => {
  const withSheet = (isOpen: boolean) => <App>{isOpen && <ToastHost isInSheet />}</App>;
  const {rerender} = render(withSheet(false));
  rerender(withSheet(true));
  act(() => showSuccessToast({title: 'Made'}));
  expect(getComputedStyle(screen.getByRole('status').parentElement as HTMLElement).top).toBe(
    '47px',
  );
  rerender(withSheet(false));
  expect(getComputedStyle(screen.getByRole('status').parentElement as HTMLElement).bottom).toBe(
    '34px',
  );
});

test('an error message is only shown again if the error has occurred again', async () => {
  const withError = (message: string, count: number) => (
    <App>
      <SafeAreaViewWithError errorMessage={{message, count}} />
    </App>
  );
  const {rerender} = render(withError('', 0));
  expect(screen.queryByRole('alert')).toBeNull();
  rerender(withError('No connection', 0));
  screen.getByText('No connection');
  await wait(2000);
  rerender(withError('No connection', 0));
  expect(screen.queryByRole('alert')).toBeNull();
  rerender(withError('No connection', 1));
  const first = screen.getByRole('alert');
  // Screen readers only announce an alert that is a new element.
  rerender(withError('No connection', 2));
  expect(screen.getByRole('alert')).not.toBe(first);
});
