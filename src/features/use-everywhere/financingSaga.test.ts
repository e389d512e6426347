import type {PaymentOption} from '#/api/types/loanOffer';
import {bootstrap} from '#/session/bootstrap/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

const LOAN = 'use-everywhere-loan';
const PURCHASE = 'use-everywhere/transaction/details/purchase';

beforeEach(() => {
  jest.useFakeTimers();
  document.body.replaceChildren();
  appNavigator.open('start');
  backEnd.open();
  backEnd.responses = {'v2/bootstrap': {body: {}}};
});

afterEach(() => jest.useRealTimers());

test('a purchase whose loan is unconfirmed cannot be financed again', async () => {
  const store = createSignedInStore();
  const plan = {uuid: 'plan'} as PaymentOption;
  const offer = {checkoutToken: 'checkout', paymentOptions: [plan], transactionUuid: 'purchase'};
  store.dispatch(actions.setPaymentOptionsResponse(offer));
  backEnd.responses[LOAN] = {body: {loanInfo: {loanUuid: 'loan', breakdown: [], schedule: []}}};
  store.dispatch(actions.createLoan(plan));
  await wait();

  const purchase = {amount: {displayValue: '$120.00'}, status: {value: 'APPROVED'}};
  backEnd.responses[PURCHASE] = {body: {...purchase, cta: {type: 'FINANCE_USE_EVERYWHERE_TXN'}}};
  backEnd.responses[LOAN] = {status: 500, body: {}};
  store.dispatch(actions.confirmLoan());
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet/);
  store.dispatch(actions.createLoan(plan));
  await wait();
  expect(backEnd.countRequestsTo(LOAN)).toBe(2);

  // While the loan is unconfirmed, only other purchases can be financed.
  document.body.replaceChildren();
  store.dispatch(actions.getPaymentOptions('purchase'));
  await wait();
  expect(readAlert()).toMatch(/don't try again/);
  store.dispatch(actions.getPaymentOptions('other'));
  await wait();
  expect(backEnd.countRequestsTo('use-everywhere/transaction/other/payment-options')).toBe(1);

  // A purchase that can no longer be financed may have its loan already.
  backEnd.responses[PURCHASE] = {body: purchase};
  pressInAlert('Close');
  pressInAlert('OK');
  await wait(5 * 60_000);
  store.dispatch(bootstrap());
  await wait();
  expect(readAlert()).toMatch(/don't know yet.*Check whether/);
  pressInAlert('Close');

  backEnd.responses[PURCHASE] = {body: {...purchase, cta: {type: 'GO_TO_LOAN_DETAILS'}}};
  store.dispatch(actions.confirmLoan());
  await wait();
  expect(appNavigator.screenName).toBe('UseEverywhere');
  expect(readAlert()).toBe('');
});
