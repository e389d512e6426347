import {act, fireEvent, screen} from '@testing-library/react';
import type {PaymentOption} from '#/api/types/loanOffer';
import {bootstrap} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {createLoan, setBatchFinancingDetails, setPaymentOptionsResponse} from '../actions';
import {financingRoutes} from './routes';

const LOAN = 'use-everywhere-loan';

const advanceTime = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

const loan = {loanUuid: 'loan', breakdown: [], schedule: []};
const plan = {uuid: 'plan'} as PaymentOption;
const offer = {checkoutToken: 'checkout', paymentOptions: [plan]};
const purchase = {
  uuid: 'purchase',
  date: 'May 1',
  title: 'Shoes',
  amount: {amountE5: 1, currencyCode: 'MXN'},
};

test('while a loan is being requested, the user cannot select another plan', async () => {
  backEnd.responses[LOAN] = {body: {loanInfo: loan}, delayMs: 1000};
  const paymentOptions = [plan, {...plan, uuid: 'other plan'}];
  const store = createSignedInStore();
  store.dispatch(
    setPaymentOptionsResponse({...offer, paymentOptions, transactionUuid: 'purchase'}),
  );
  renderRoutes(store, financingRoutes, 'UseEverywherePlanSection');
  const [selected, other] = screen.getAllByRole('radio') as [HTMLElement, HTMLElement];
  fireEvent.click(selected);
  fireEvent.click(screen.getByRole('button', {name: 'Continue'}));
  fireEvent.click(other);
  expect(screen.getByRole('radio', {checked: true})).toBe(selected);
});

test('the form for several purchases shows their total', () => {
  const others = [12_050, 80_000].map((cents, index) => ({
    ...purchase,
    uuid: `purchase ${index}`,
    amount: {amountE5: cents * 1000, currencyCode: 'MXN'},
  }));
  const store = createSignedInStore();
  store.dispatch(setBatchFinancingDetails({bannerText: '', transactions: others}));
  renderRoutes(store, financingRoutes, 'UseEverywhereBatchFinancingSelection');
  fireEvent.click(screen.getByText('Select all'));
  screen.getByText('$920.50');
});

test('an unconfirmed loan that turns out to have succeeded cannot be confirmed again', async () => {
  backEnd.responses = {[LOAN]: {body: {loanInfo: loan}}, 'v2/bootstrap': {body: {}}};
  const store = createSignedInStore();
  renderRoutes(store, financingRoutes, 'UseEverywherePlanSection');
  act(() => {
    store.dispatch(setPaymentOptionsResponse({...offer, transactionUuid: 'purchase'}));
    store.dispatch(createLoan(plan));
  });
  await advanceTime();
  backEnd.responses[LOAN] = {status: 500, body: {}};
  fireEvent.click(screen.getByRole('button', {name: 'Continue'}));
  await advanceTime(7000);
  expect(readAlert()).toMatch(/don't know yet/);
  fireEvent.click(screen.getByText('Close'));

  backEnd.responses['use-everywhere/transaction/details/purchase'] = {
    body: {
      amount: {displayValue: '$120.00'},
      status: {value: 'APPROVED'},
      cta: {type: 'GO_TO_LOAN_DETAILS'},
    },
  };
  act(() => void store.dispatch(bootstrap()));
  await advanceTime(1000);
  expect(readAlert()).toMatch(/It was made/);
  expect(screen.queryByRole('button', {name: 'Continue'})).toBeNull();
});
