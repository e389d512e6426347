import {fireEvent, screen} from '@testing-library/react';
import type {PaymentOption} from '#/api/types/loanOffer';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {setBatchFinancingDetails, setPaymentOptionsResponse} from '../actions';
import {financingRoutes} from './routes';

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test('while a loan is being requested, the user cannot select another plan', async () => {
  backEnd.responses['use-everywhere-loan'] = {delayMs: 1000};
  const paymentOptions = [{uuid: 'plan'}, {uuid: 'other plan'}] as PaymentOption[];
  const store = createSignedInStore();
  store.dispatch(
    setPaymentOptionsResponse({
      checkoutToken: 'checkout',
      paymentOptions,
      transactionUuid: 'purchase',
    }),
  );
  renderRoutes(store, financingRoutes, 'UseEverywherePlanSection');
  const [selected, other] = screen.getAllByRole('radio') as [HTMLElement, HTMLElement];
  fireEvent.click(selected);
  fireEvent.click(screen.getByRole('button', {name: 'Continue'}));
  fireEvent.click(other);
  expect(screen.getByRole('radio', {checked: true})).toBe(selected);
});

test('the form for several purchases shows their total', () => {
  const transactions = [12_050, 80_000].map((cents, index) => ({
    uuid: `purchase ${index}`,
    date: 'May 1',
    title: 'Shoes',
    amount: {amountE5: cents * 1000, currencyCode: 'MXN'},
  }));
  const store = createSignedInStore();
  store.dispatch(setBatchFinancingDetails({bannerText: '', transactions}));
  renderRoutes(store, financingRoutes, 'UseEverywhereBatchFinancingSelection');
  fireEvent.click(screen.getByText('Select all'));
  screen.getByText('$920.50');
});
