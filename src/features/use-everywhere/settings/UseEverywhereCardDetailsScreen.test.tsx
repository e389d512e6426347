import {act, fireEvent, screen} from '@testing-library/react';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {getUseEverywhereDetails} from '../actions';
import {cardSettingsRoutes} from './routes';

const DETAILS = 'user/use-everywhere/details';
const LOCK = 'use-everywhere/card/plastic/lock';

const cardOf = (key: string) => ({key, cardNumber: {value: '5200 1111'}});
const amount = {value: {displayValue: '$1.00'}};

const pass = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test('who freezes one of two cards reads which, also after two failures', async () => {
  backEnd.answers[DETAILS] = {
    body: {virtualCard: cardOf('virtual'), physicalCard: cardOf('plastic'), balance: amount},
  };
  const store = createSignedInStore();
  store.dispatch(getUseEverywhereDetails());
  await pass();
  renderRoutes(store, cardSettingsRoutes, 'UseEverywhereCardDetails');
  await pass();
  screen.getByText('Your physical card is active');

  backEnd.answers[DETAILS] = {status: 500, body: {}};
  backEnd.answers[LOCK] = {status: 500, body: {}};
  fireEvent.click(screen.getByRole('switch'));
  await pass();
  expect(backEnd.countOf(LOCK)).toBe(2);
  expect(readAlert()).not.toBe('');

  backEnd.answers[LOCK] = {};
  fireEvent.click(screen.getByRole('switch'));
  await pass();
  screen.getByText('Your physical card is frozen');
  screen.getByText('Your virtual card is active');
});
