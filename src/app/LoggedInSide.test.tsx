import {fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {createStore} from '#/testing/store';
import {LoggedInSide} from './LoggedInSide';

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

test('if the script for logged-in users fails to load twice, the second retry loads it', async () => {
  mockFailures = 2;
  createStore();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <LoggedInSide />
    </SafeAreaProvider>,
  );
  fireEvent.click(await screen.findByText(/try again/));
  fireEvent.click(await screen.findByText(/try again/));
  await screen.findByText('The screens');
});
