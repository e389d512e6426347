import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import type {AppSectionNumber, AppSectionStructure} from '#/api/types/home';
import {restartedAfterCrash} from '#/core/restartedAfterCrash';
import {updateAppSection, updateAppSectionsStructure} from '#/features/home/actions';
import {gotBootstrapResponse, startedBootstrapRequest} from '#/session/bootstrap/actions';
import {createStore} from '#/testing/store';
import {LoggedInSide, loadLoggedInSide} from './LoggedInSide';

let mockFailures = 0;

jest.mock('./signedInSide', () => {
  if (mockFailures > 0) {
    mockFailures -= 1;
    throw new Error('Offline');
  }
  return {signedInSagas: [], WrappedLoggedInNavigatorContainer: () => 'The screens'};
});

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

const updateStructure = (...numbers: AppSectionNumber[]) =>
  updateAppSectionsStructure(numbers.map(number => ({number}) as AppSectionStructure));

async function openApp(load = loadLoggedInSide) {
  const store = createStore();
  await load();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <LoggedInSide />
      </Provider>
    </SafeAreaProvider>,
  );
  return store;
}

// This test is the first one, because the script stays loaded.
test('if the script for logged-in users fails to load twice, the second retry loads it', async () => {
  mockFailures = 2;
  await openApp(async () => {});
  fireEvent.click(await screen.findByText(/try again/));
  fireEvent.click(await screen.findByText(/try again/));
  await screen.findByText('The screens');
});

test('the app shows its screens as soon as the first section of the home screen is loaded', async () => {
  const store = await openApp();
  act(() => {
    store.dispatch(gotBootstrapResponse({}));
    store.dispatch(updateStructure('1'));
  });
  screen.getByRole('progressbar');
  act(() => void store.dispatch(updateAppSection({section: '1', response: {}})));
  screen.getByText('The screens');
  act(() => void store.dispatch(updateStructure('2', '1')));
  screen.getByText('The screens');
  act(() => void store.dispatch(restartedAfterCrash()));
  screen.getByText('The screens');
});

test('on a slow network, the app shows its screens soon after the bootstrap payload has arrived', async () => {
  jest.useFakeTimers();
  const advance = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const store = await openApp();
  act(() => void store.dispatch(startedBootstrapRequest()));
  advance(3);
  screen.getByRole('progressbar');
  act(() => void store.dispatch(gotBootstrapResponse({})));
  screen.getByRole('progressbar');
  advance(0.3);
  screen.getByText('The screens');
  jest.useRealTimers();
});
