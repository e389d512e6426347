import {act, fireEvent, screen} from '@testing-library/react';
import type {PaymentOption} from '#/api/types/loanOffer';
import {bootstrap} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {createLoan, setPaymentOptionsResponse} from '../actions';
import {financingRoutes} from './routes';

const LOAN = 'use-everywhere-loan';

const pass = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test('a loan that turns out to be made late can not be confirmed any more', async () => {
  const loan = {loanUuid: 'loan', breakdown: [], schedule: []};
  backEnd.answers = {[LOAN]: {body: {loanInfo: loan}}, 'v2/bootstrap': {body: {}}};
  const plan = {uuid: 'plan'} as PaymentOption;
  const store = createSignedInStore();
  renderRoutes(store, financingRoutes, 'UseEverywherePlanSection');
  act(() => {
    store.dispatch(
      setPaymentOptionsResponse({
        checkoutToken: 'checkout',
        paymentOptions: [plan],
        transactionUuid: 'purchase',
      }),
    );
    store.dispatch(createLoan(plan));
  });
  await pass();
  backEnd.answers[LOAN] = {status: 500, body: {}};
  fireEvent.click(screen.getByRole('button', {name: /^Confirm/}));
  await pass(7000);
  expect(readAlert()).toMatch(/don't know yet/);
  fireEvent.click(screen.getByText('Close'));

  backEnd.answers['use-everywhere/transaction/details/purchase'] = {
    body: {
      amount: {displayValue: '$120.00'},
      status: {value: 'APPROVED'},
      cta: {type: 'GO_TO_LOAN_DETAILS'},
    },
  };
  act(() => void store.dispatch(bootstrap()));
  await pass(1000);
  expect(readAlert()).toMatch(/It was made/);
  expect(screen.queryByRole('button', {name: /^Confirm/})).toBeNull();
});
