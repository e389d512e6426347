import {act, screen} from '@testing-library/react';
import {bootstrap} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {UnassignedRefundsScreen} from './UnassignedRefundsScreen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the screen only says that there are no refunds once the back end has responded', async () => {
  backEnd.open();
  backEnd.responses['v2/bootstrap'] = {status: 500};
  const store = createSignedInStore();
  renderRoutes(store, [{name: 'UnassignedRefunds', getComponent: () => UnassignedRefundsScreen}]);
  act(() => void store.dispatch(bootstrap()));
  await wait(500);
  expect(screen.queryByText('You have no pending refunds')).toBeNull();

  backEnd.responses['v2/bootstrap'] = {body: {user: {uuid: 'ana'}}};
  await press('Please try again.');
  screen.getByText('You have no pending refunds');
});
