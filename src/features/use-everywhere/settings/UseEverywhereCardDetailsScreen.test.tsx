import {act, fireEvent, screen} from '@testing-library/react';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {changePhysicalCardPin, getUseEverywhereDetails, setNewPin} from '../actions';
import {cardSettingsRoutes} from './routes';

const DETAILS = 'user/use-everywhere/details';
const LOCK = 'use-everywhere/card/plastic/lock';
const UNLOCK = 'use-everywhere/card/plastic/unlock';

const createCard = (key: string) => ({key, cardNumber: {value: '5200 1111'}});
const amount = {value: {displayValue: '$1.00'}};

const advanceTime = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => {
  jest.useRealTimers();
  document.body.replaceChildren();
});

/** Opens the settings of the physical card for a user who has both cards. */
async function open() {
  const cards = {
    virtualCard: createCard('virtual'),
    physicalCard: {...createCard('plastic'), pin: '1290'},
  };
  backEnd.responses[DETAILS] = {body: {...cards, balance: amount}};
  const store = createSignedInStore();
  store.dispatch(getUseEverywhereDetails());
  await advanceTime();
  renderRoutes(store, cardSettingsRoutes, 'UseEverywhereCardDetails');
  await advanceTime();
  backEnd.responses[DETAILS] = {status: 500, body: {}};
  return store;
}

test('if the user has two cards, the message about a locked card names the card', async () => {
  await open();
  screen.getByText('Your physical card is active');
  backEnd.responses[LOCK] = {status: 500, body: {}};
  fireEvent.click(screen.getByRole('switch'));
  await advanceTime();
  expect(backEnd.countRequestsTo(LOCK)).toBe(1);
  expect(readAlert()).not.toBe('');

  backEnd.responses[LOCK] = {};
  fireEvent.click(screen.getByRole('switch'));
  await advanceTime();
  screen.getByText('Your physical card is frozen');
  screen.getByText('Your virtual card is active');
});

test('a failed unlock keeps the card locked, and can be retried', async () => {
  await open();
  backEnd.responses[LOCK] = {};
  fireEvent.click(screen.getByRole('switch'));
  await advanceTime();
  backEnd.responses[UNLOCK] = {status: 500, body: {}};
  fireEvent.click(screen.getByRole('switch'));
  await advanceTime();
  expect(readAlert()).not.toBe('');
  screen.getByText('Your physical card is frozen');

  backEnd.responses[UNLOCK] = {};
  fireEvent.click(screen.getByRole('switch'));
  await advanceTime();
  screen.getByText('Your physical card is active');
});

test('the PIN cannot be revealed while its change is unconfirmed', async () => {
  const store = await open();
  backEnd.responses['use-everywhere/physical-card/change-pin'] = {status: 500, body: {}};
  screen.getByRole('button', {name: 'Card PIN'});
  act(() => {
    store.dispatch(setNewPin('7351'));
    store.dispatch(changePhysicalCardPin());
  });
  await advanceTime();
  expect(screen.queryByRole('button', {name: 'Card PIN'})).toBeNull();
  screen.getByText('Your physical card is active');
});
