import type {PaymentOption} from '#/api/types/loanOffer';
import {setAddress} from '#/features/addresses/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import * as actions from './actions';

const DETAILS = 'user/use-everywhere/details';
const ACTIVATION = 'use-everywhere/physical-card/activate';
const REPLACEMENT = 'use-everywhere/card/old/request';
const LOCK = 'use-everywhere/card/old/lock';
const VIRTUAL_CARD = 'use-everywhere/virtual-card';
const LOAN = 'use-everywhere-loan';
const PURCHASE = 'use-everywhere/transaction/details/purchase';

const serverError = {status: 500, body: {}};

const setBackEndCards = (members: object) => {
  backEnd.responses[DETAILS] = {
    body: {
      virtualCard: {key: 'old', isLocked: false},
      physicalCard: null,
      cardShippingInfoContainer: null,
      balance: {},
      ...members,
    },
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  document.body.replaceChildren();
  appNavigator.open('start');
  backEnd.open();
  backEnd.responses = {
    'device/state': {},
    'v2/bootstrap': {body: {}},
    'use-everywhere/contract': {body: {isAlreadySigned: false, contractUrl: 'contract.pdf'}},
    'use-everywhere/account': {},
  };
  setBackEndCards({});
});

afterEach(() => jest.useRealTimers());

const wait = (ms = 50) => jest.advanceTimersByTimeAsync(ms);
async function open() {
  const store = createSignedInStore();
  store.dispatch(actions.getUseEverywhereDetails());
  store.dispatch(setAddress({street: 'Calle Colibrí'}));
  await wait();
  return store;
}

test('the error for a rejected card number disappears when the user edits the number', async () => {
  const store = await open();
  backEnd.responses[ACTIVATION] = {status: 400, body: {message: 'Check the number'}};
  store.dispatch(actions.getActivateCard());
  await wait();
  expect(store.getState().useEverywhere.activationError).toBe('Check the number');
  expect(readAlert()).toBe('');
  store.dispatch(actions.setActivateCardNumber('5200'));
  expect(store.getState().useEverywhere.activationError).toBe('');
});

test('a card can be locked while its replacement is in flight', async () => {
  const store = await open();
  backEnd.responses[REPLACEMENT] = {delayMs: 50_000};
  backEnd.responses[LOCK] = {};
  store.dispatch(actions.requestNewCard('old'));
  store.dispatch(actions.lockCard('old'));
  await wait();
  expect(backEnd.countRequestsTo(LOCK)).toBe(1);
});

test('the contract is signed before the user orders a physical card', async () => {
  const store = await open();
  backEnd.responses[VIRTUAL_CARD] = {};
  store.dispatch(actions.setCreateCardFlowType(actions.UseEverywhereCardType.PHYSICAL));
  store.dispatch(actions.pullUEContract());
  await wait();
  store.dispatch(actions.createAccount());
  await wait();
  expect(appNavigator.opened).toEqual([
    'UseEverywhereContract',
    'UseEverywhere',
    'UseEverywhereOrderPhysicalCard',
  ]);
  expect(store.getState().useEverywhere.contractDetails?.isAlreadySigned).toBe(true);
});

test('a purchase whose loan is unconfirmed cannot be financed again', async () => {
  const store = await open();
  const plan = {uuid: 'plan'} as PaymentOption;
  const offer = {checkoutToken: 'checkout', paymentOptions: [plan], transactionUuid: 'purchase'};
  store.dispatch(actions.setPaymentOptionsResponse(offer));
  backEnd.responses[LOAN] = {body: {loanInfo: {loanUuid: 'loan', breakdown: [], schedule: []}}};
  store.dispatch(actions.createLoan(plan));
  await wait();

  const purchase = {amount: {displayValue: '$120.00'}, status: {value: 'APPROVED'}};
  backEnd.responses[PURCHASE] = {body: {...purchase, cta: {type: 'FINANCE_USE_EVERYWHERE_TXN'}}};
  backEnd.responses[LOAN] = serverError;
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
