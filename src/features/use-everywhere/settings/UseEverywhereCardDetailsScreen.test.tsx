import {act, fireEvent, screen} from '@testing-library/react';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {getUseEverywhereDetails} from '../actions';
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

/** Sets the cards that the back end returns. */
function setCards({isLocked}: {isLocked: boolean}) {
  const cards = {
    virtualCard: createCard('virtual'),
    physicalCard: {...createCard('plastic'), isLocked},
  };
  backEnd.responses[DETAILS] = {body: {...cards, balance: amount}};
}

/** Opens the settings of the physical card for a user who has both cards. */
async function open({isLocked}: {isLocked: boolean}) {
  setCards({isLocked});
  const store = createSignedInStore();
  store.dispatch(getUseEverywhereDetails());
  await advanceTime();
  renderRoutes(store, cardSettingsRoutes, 'UseEverywhereCardDetails');
  await advanceTime();
}

test('if the user has two cards, the message about a locked card names the card', async () => {
  await open({isLocked: false});
  screen.getByText('Your physical card is active');
  backEnd.responses[LOCK] = {};
  setCards({isLocked: true});
  fireEvent.click(screen.getByRole('switch'));
  await advanceTime();
  screen.getByText('Your physical card is frozen');
  screen.getByText('Your virtual card is active');
});

test('a failed unlock keeps the card locked, and can be retried', async () => {
  await open({isLocked: true});
  backEnd.responses[UNLOCK] = {status: 500, body: {}};
  fireEvent.click(screen.getByRole('switch'));
  await advanceTime();
  expect(readAlert()).not.toBe('');
  screen.getByText('Your physical card is frozen');

  backEnd.responses[UNLOCK] = {};
  setCards({isLocked: false});
  fireEvent.click(screen.getByRole('switch'));
  await advanceTime();
  screen.getByText('Your physical card is active');
});
