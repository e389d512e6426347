import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {bootstrap} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {UnassignedRefundsScreen} from './UnassignedRefundsScreen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

test('the screen only says that there are no refunds once the back end has responded', async () => {
  backEnd.open();
  backEnd.responses['v2/bootstrap'] = {status: 500};
  const store = createSignedInStore();
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <UnassignedRefundsScreen />
      </SafeAreaProvider>
    </Provider>,
  );
  act(() => void store.dispatch(bootstrap()));
  await wait(500);
  expect(screen.queryByText('You have no pending refunds')).toBeNull();

  backEnd.responses['v2/bootstrap'] = {body: {user: {uuid: 'ana'}}};
  fireEvent.click(screen.getByRole('button', {name: 'Please try again.'}));
  await wait(500);
  screen.getByText('You have no pending refunds');
});
