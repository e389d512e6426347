import {act, screen} from '@testing-library/react';
import {recordsChanged} from '#/core/cachedRecords';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {addFinancedPurchases, getTransactionDetails, getTransactionsOverview} from '../actions';
import {UseEverywhereTransactionDetailsScreen} from './UseEverywhereTransactionDetailsScreen';

const OVERVIEW = 'use-everywhere/transactions/overview';
const PURCHASE = 'use-everywhere/transaction/details/purchase';

const overview = {body: {pendingTransactions: [], recentTransactions: []}};
const purchase = (cta: {type: string; label: string; payload?: string}) => ({
  body: {
    amount: {displayValue: '$94.00'},
    status: {label: 'Status', value: 'APPROVED'},
    description: {label: 'Date', value: 'Today'},
    transactionId: {label: 'Number', value: '1'},
    cta,
  },
});
const financingButton = {type: 'FINANCE_USE_EVERYWHERE_TXN', label: 'Finance', payload: 'purchase'};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses[OVERVIEW] = overview;
  backEnd.responses[PURCHASE] = purchase(financingButton);
});
afterEach(() => jest.useRealTimers());

test('an open purchase can be financed even if refetching it fails', async () => {
  const store = createSignedInStore();
  renderRoutes(store, [
    {
      name: 'UseEverywhereTransactionDetails',
      getComponent: () => UseEverywhereTransactionDetailsScreen,
    },
  ]);
  const send = (action: {type: string}) =>
    act(async () => {
      store.dispatch(action);
      await jest.advanceTimersByTimeAsync(500);
    });
  await send(getTransactionsOverview());
  await send(getTransactionDetails('purchase'));
  screen.getByRole('button', {name: 'Finance'});

  backEnd.responses[OVERVIEW] = {status: 500, body: {}};
  backEnd.responses[PURCHASE] = purchase({type: 'GO_TO_LOAN_DETAILS', label: 'See plan'});
  await send(recordsChanged(['purchases']));
  expect(screen.getByRole<HTMLButtonElement>('button', {name: 'Finance'}).disabled).toBe(false);
  await send(addFinancedPurchases(['purchase']));
  expect(screen.queryByRole('button', {name: /Finance|See plan/})).toBeNull();

  backEnd.responses[OVERVIEW] = overview;
  await send(getTransactionsOverview());
  screen.getByRole('button', {name: 'See plan'});

  // The loan was cancelled, so the purchase can be financed again.
  backEnd.responses[PURCHASE] = purchase(financingButton);
  await send(recordsChanged(['purchases']));
  screen.getByRole('button', {name: 'Finance'});
});
