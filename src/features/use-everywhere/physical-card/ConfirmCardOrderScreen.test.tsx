import {act, fireEvent, screen} from '@testing-library/react';
import {navigate, navigateBack} from '#/core/navigation';
import {setAddress} from '#/features/addresses/actions';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {getUseEverywhereDetails, setName, setPin} from '../actions';
import {physicalCardRoutes} from './routes';

const ORDER = 'use-everywhere/physical-card/order';
const DETAILS = 'user/use-everywhere/details';

const advanceTime = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test('a user who goes back while the order is in flight cannot order a second card', async () => {
  backEnd.responses[ORDER] = {delayMs: 2000};
  backEnd.responses[DETAILS] = {body: {balance: {}}};
  const store = createSignedInStore();
  store.dispatch(getUseEverywhereDetails());
  renderRoutes(store, [{name: 'Home'}, ...physicalCardRoutes], 'Home');
  const openForm = () => act(() => void navigate({routeName: 'UseEverywhereConfirmCardOrdered'}));
  act(() => {
    store.dispatch(setAddress({street: 'Calle Colibrí'}));
    store.dispatch(setName('Ana Luna'));
    store.dispatch(setPin('1290'));
  });
  openForm();
  await advanceTime();
  fireEvent.click(screen.getByRole('button', {name: 'Continue'}));
  await advanceTime();
  act(() => void navigateBack());
  backEnd.responses[DETAILS] = {body: {balance: {}, cardShippingInfoContainer: {}}};
  await advanceTime(3000);
  expect(backEnd.countRequestsTo(ORDER)).toBe(1);
  openForm();
  await advanceTime();
  screen.getByRole('button', {name: 'Go to my cards'});
  expect(screen.queryByRole('button', {name: 'Continue'})).toBeNull();
});
