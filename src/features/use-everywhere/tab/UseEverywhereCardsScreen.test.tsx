import {act, fireEvent, screen} from '@testing-library/react';
import type {UseEverywhereDetails} from '#/api/types/useEverywhere';
import {navigateBack, navigateByName} from '#/core/navigation';
import {analytics} from '#/platform/analytics';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {createAccount, getTransactionDetails, getUseEverywhereDetails} from '../actions';
import {UseEverywhereCardsScreen} from './UseEverywhereCardsScreen';

const DETAILS = 'user/use-everywhere/details';
const OVERVIEW = 'use-everywhere/transactions/overview';
const STATEMENTS = 'use-everywhere/statements/overview';

const amount = (label: string) => ({label, value: {displayValue: '$1.00'}});
const createCard = (number: string) => ({
  key: number,
  cardNumber: {mask: '**** 1111', value: number},
  validDate: {mask: '**/**', value: '08/30'},
  cvv2: {mask: '***', value: '123'},
  name: 'Ana',
  isLocked: false,
  isTokenized: false,
});
const account = (members: Partial<UseEverywhereDetails>) => ({
  body: {
    virtualCard: null,
    physicalCard: null,
    canOrderPhysicalCard: false,
    cardShippingInfoContainer: null,
    balance: amount('Balance'),
    processing: amount('Processing'),
    creditAvailable: amount('Available'),
    amountDue: amount('Due'),
    ...members,
  },
});

async function open() {
  const store = createSignedInStore();
  renderRoutes(store, [
    {name: 'UseEverywhere', getComponent: () => UseEverywhereCardsScreen},
    {name: 'Inbox'},
  ]);
  await wait(500);
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test('the card tab offers a card to users who have none', async () => {
  backEnd.responses[DETAILS] = account({});
  await open();
  screen.getByRole('button', {name: 'Get my card'});
  expect(backEnd.countRequestsTo(OVERVIEW) + backEnd.countRequestsTo(STATEMENTS)).toBe(0);
});

test('an ordered physical card is shown even if the user has no virtual card', async () => {
  backEnd.responses[DETAILS] = account({
    cardShippingInfoContainer: {
      estimatedDeliveryDate: {label: 'Arrives on', value: 'May 15'},
      statusDescription: {value: 'On its way'},
    } as UseEverywhereDetails['cardShippingInfoContainer'],
  });
  await open();
  fireEvent.click(screen.getByRole('tab', {name: 'PHYSICAL'}));
  screen.getByText('On its way');
});

test('a failed fetch shows an error and a retry on the card tab', async () => {
  backEnd.responses[DETAILS] = {status: 0};
  await open();
  screen.getByText(/trouble connecting/);
  backEnd.responses[DETAILS] = account({virtualCard: createCard('5200 1111')});
  backEnd.responses[STATEMENTS] = {status: 500, body: {}};
  backEnd.responses[OVERVIEW] = {body: {pendingTransactions: [], recentTransactions: []}};
  await press(/try again/i);
  screen.getByText('**** 1111');
  screen.getByText(/server encountered an error/);
  await press('Try again');
  expect([OVERVIEW, STATEMENTS].map(backEnd.countRequestsTo)).toEqual([1, 2]);
});

test('statements and purchases each show their own error, and no error of another request', async () => {
  const reject = (message: string) => ({status: 400, body: {message}});
  backEnd.responses[DETAILS] = account({virtualCard: createCard('5200 1111')});
  backEnd.responses[STATEMENTS] = reject('No statements');
  backEnd.responses[OVERVIEW] = reject('No purchases');
  backEnd.responses['use-everywhere/transaction/details/one'] = reject('No details');
  const store = await open();
  act(() => void store.dispatch(getTransactionDetails('one')));
  await wait(500);
  expect(store.getState().useEverywhere.fetchError?.message).toBe('No details');
  screen.getByText('No statements');
  screen.getByText('No purchases');
});

test('the number of a new card is masked even if the number of the old card was revealed', async () => {
  backEnd.responses[DETAILS] = account({virtualCard: createCard('5200 1111')});
  const store = await open();
  fireEvent.click(screen.getByText('**** 1111'));
  screen.getByText('5200 1111');
  backEnd.responses[DETAILS] = account({virtualCard: createCard('5200 2222')});
  act(() => {
    store.dispatch(getUseEverywhereDetails());
  });
  await wait(500);
  fireEvent.click(screen.getByText('**** 1111'));
  screen.getByText('5200 2222');
});

test('each visit to the card tab is reported after the card details have loaded', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const getVisits = () =>
    logEvent.mock.calls.filter(([name]) => name === 'card_tab').map(([, params]) => params);
  backEnd.responses[DETAILS] = account({});
  const store = await open();
  act(() => void navigateByName('Inbox'));
  await wait(500);
  act(() => void navigateBack());
  await wait(500);
  expect(getVisits()).toEqual([{hasCard: false}, {hasCard: false}]);

  act(() => void navigateByName('Inbox'));
  await wait(500);
  backEnd.responses['use-everywhere/account'] = {};
  backEnd.responses['use-everywhere/virtual-card'] = {};
  backEnd.responses[DETAILS] = {...account({virtualCard: createCard('5200 1111')}), delayMs: 300};
  act(() => void store.dispatch(createAccount()));
  await wait(500);
  await wait(500);
  expect(getVisits().slice(2)).toEqual([{hasCard: true}]);
});
