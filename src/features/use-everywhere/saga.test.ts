import type {PaymentOption} from '#/api/types/loanOffer';
import type {BatchTransaction} from '#/api/types/useEverywhere';
import {recordsChanged} from '#/core/cachedRecords';
import {hostToasts} from '#/core/toasts';
import {setAddress} from '#/features/addresses/actions';
import {tokenizePreAuthCard} from '#/features/in-store/pre-auth-card/actions';
import {crashReports} from '#/platform/crashReports';
import {notificationPermission} from '#/platform/notificationPermission';
import * as wallet from '#/platform/wallet';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

const CONTRACT = 'use-everywhere/contract';
const ACCOUNT = 'use-everywhere/account';
const VIRTUAL_CARD = 'use-everywhere/virtual-card';
const DETAILS = 'user/use-everywhere/details';
const OVERVIEW = 'use-everywhere/transactions/overview';
const LOAN = 'use-everywhere-loan';
const BATCH_PLANS = 'use-everywhere/batch/payment-options';
const BATCH_LOAN = 'use-everywhere-loan/batch';
const ORDER = 'use-everywhere/physical-card/order';
const CHANGE_PIN = 'use-everywhere/physical-card/change-pin';
const LOCK = 'use-everywhere/card/old/lock';
const ACTIVATION = 'use-everywhere/physical-card/activate';

const rejection = {status: 400, body: {message: 'Not now'}};
const plan = {uuid: 'plan'} as PaymentOption;
const offer = {checkoutToken: 'checkout', paymentOptions: [plan]};
const loan = {loanInfo: {loanUuid: 'loan', breakdown: [], schedule: [], notes: []}};

const checkPermission = jest.spyOn(notificationPermission, 'check');
const getBodies = (path: string) =>
  backEnd.requests.filter(request => request.path === path).map(({body}) => body);
beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('start');
  checkPermission.mockReset().mockResolvedValue('granted');
  document.body.replaceChildren();
  backEnd.open();
  backEnd.responses = {
    [CONTRACT]: {body: {isAlreadySigned: false, contractUrl: 'contract.pdf'}},
    [ACCOUNT]: {},
    [VIRTUAL_CARD]: {},
    [DETAILS]: {body: {virtualCard: null, balance: {}}},
    [ORDER]: {},
    [CHANGE_PIN]: {},
    [BATCH_PLANS]: {body: offer},
    [OVERVIEW]: {body: {pendingTransactions: [], recentTransactions: []}},
  };
});

afterEach(() => jest.useRealTimers());

test('requesting a card first shows the contract, unless it is already signed', async () => {
  const store = createSignedInStore();
  store.dispatch(actions.pullUEContract());
  await wait();
  expect(appNavigator.opened).toEqual(['UseEverywhereContract']);
  expect(backEnd.countRequestsTo(ACCOUNT)).toBe(0);

  backEnd.responses[CONTRACT] = {body: {isAlreadySigned: true, contractUrl: 'contract.pdf'}};
  store.dispatch(actions.pullUEContract());
  await wait();
  expect(backEnd.countRequestsTo(VIRTUAL_CARD)).toBe(1);
  expect(appNavigator.screenName).toBe('UseEverywhere');
});

test.each([
  ['everything succeeds', {}, 'granted', ['UseEverywhere'], undefined],
  [
    'notifications are not allowed yet',
    {},
    'denied',
    ['UseEverywhere', 'NotificationPrompt'],
    undefined,
  ],
  ['the permission cannot be read', {}, null, ['UseEverywhere'], undefined],
  ['the account is rejected', {[ACCOUNT]: rejection}, 'granted', [], 'Not now'],
  ['the card is rejected', {[VIRTUAL_CARD]: rejection}, 'granted', ['UseEverywhere'], 'Not now'],
] as const)(
  'pressing the button twice requests one account if %s',
  async (_, responses, permission, screens, message) => {
    Object.assign(backEnd.responses, responses);
    if (permission) {
      checkPermission.mockResolvedValue(permission);
    } else {
      checkPermission.mockRejectedValue(new Error('No permissions'));
      jest.spyOn(crashReports, 'recordError').mockImplementation();
    }
    const store = createSignedInStore();
    store.dispatch(actions.createAccount());
    store.dispatch(actions.createAccount());
    await wait();
    expect(backEnd.countRequestsTo(ACCOUNT)).toBe(1);
    expect(appNavigator.opened).toEqual(screens);
    expect(readAlert()).toMatch(message ?? /^$/);
    expect(store.getState().useEverywhere.isLoading).toBe(false);
  },
);

test('the cards are refetched after a change, but only if they were fetched before', async () => {
  const store = createSignedInStore();
  store.dispatch(recordsChanged(['card']));
  await wait(10_000);
  expect(backEnd.countRequestsTo(DETAILS)).toBe(0);

  store.dispatch(actions.getUseEverywhereDetails());
  await wait();
  store.dispatch(recordsChanged(['card']));
  await wait(10_000);
  expect(backEnd.countRequestsTo(DETAILS)).toBe(2);
});

test('only requests that the user has started set a loading flag', async () => {
  const store = createSignedInStore();
  const getBusy = () => store.getState().useEverywhere.openRequests;
  backEnd.responses[DETAILS] = {delayMs: 500, body: {}};
  backEnd.responses[CHANGE_PIN] = {delayMs: 500};
  store.dispatch(actions.getUseEverywhereDetails());
  await wait();
  expect(getBusy()).toEqual([]);

  store.dispatch(actions.changePhysicalCardPin());
  store.dispatch(actions.createAccount());
  await wait(100);
  expect(getBusy()).toEqual([actions.changePhysicalCardPin.type]);
  await wait(2000);
  expect(getBusy()).toEqual([]);
});

test.each([
  [VIRTUAL_CARD, actions.createAccount, 'Your virtual card is ready'],
  [ORDER, actions.orderCard, "You card is on it's way"],
  [CHANGE_PIN, actions.changePhysicalCardPin, 'Your card has a new PIN'],
  [ACTIVATION, actions.getActivateCard, 'Your card is active'],
  [LOAN, actions.confirmLoan, 'Your purchase was financed!'],
])(
  'a user who leaves while %s is in flight stays on the new screen and sees a toast',
  async (path, createAction, toastTitle) => {
    const showToast = jest.fn();
    const stop = hostToasts(showToast);
    backEnd.responses[path] = {delayMs: 500};
    const store = createSignedInStore();
    store.dispatch(setAddress({street: 'Calle Colibrí'}));
    store.dispatch(actions.setPaymentOptionsResponse({...offer, transactionUuid: 'purchase'}));
    store.dispatch(actions.setCreateLoanResponse(loan));
    store.dispatch(createAction());
    await wait(100);
    appNavigator.goTo('BillPayment');
    await wait();
    // The loading flag is cleared, so that the user can finance another purchase.
    expect(store.getState().useEverywhere.openRequests).not.toContain(actions.confirmLoan.type);
    await wait(3000);
    stop();
    expect(appNavigator.opened).toEqual([]);
    expect(showToast).toHaveBeenCalledWith(expect.objectContaining({title: toastTitle}));
  },
);

test('a rejected loan shows an error until the user tries again', async () => {
  backEnd.responses[LOAN] = rejection;
  const store = createSignedInStore();
  store.dispatch(actions.getTransactionsOverview());
  await wait();
  const getMessage = () => store.getState().useEverywhere.errorMessage.message;
  store.dispatch(actions.setPaymentOptionsResponse({...offer, transactionUuid: 'purchase'}));
  store.dispatch(actions.createLoan(plan));
  await wait();
  expect(getMessage()).toBe('Not now');
  // The app has refetched the purchases, because the rejected one may already be paid or financed.
  expect(backEnd.countRequestsTo(OVERVIEW)).toBe(2);

  backEnd.responses[LOAN] = {
    delayMs: 500,
    body: loan,
  };
  store.dispatch(actions.createLoan(plan));
  await wait(100);
  expect(getMessage()).toBe('');
  appNavigator.goTo('Home');
  await wait(1000);
  expect(appNavigator.screenName).toBe('Home');

  store.dispatch(actions.createLoan(plan));
  await wait(1000);
  expect(appNavigator.screenName).toBe('UseEverywhereLoanConfirmation');
  store.dispatch(actions.confirmLoan());
  await wait(1000);
  expect(getBodies(LOAN).slice(-2)).toEqual([
    {repaymentOptionUuid: 'plan', checkoutToken: 'checkout'},
    {loanUuid: 'loan'},
  ]);
  expect(appNavigator.screenName).toBe('UseEverywhere');
});

describe('financing several purchases', () => {
  const amount = {amountE5: 12_050_000, currencyCode: 'MXN'};
  const first: BatchTransaction = {uuid: 'first', date: 'May 1', title: 'Shoes', amount};
  const second: BatchTransaction = {...first, uuid: 'second'};
  const openStatement = () => {
    const store = createSignedInStore();
    store.dispatch(
      actions.setBatchFinancingDetails({transactions: [first, second], bannerText: ''}),
    );
    return {store, getBatch: () => store.getState().useEverywhere.batchFinancingState};
  };

  test('removing a purchase from the selection removes the plans', async () => {
    backEnd.responses[BATCH_LOAN] = {
      body: {batchTransactionUuid: 'batch', loanInfo: {breakdown: [], schedule: []}},
    };
    const {store, getBatch} = openStatement();
    store.dispatch(actions.addBatchTransaction(second));
    store.dispatch(actions.addBatchTransaction(first));
    store.dispatch(actions.getBatchFinancingOptions());
    await wait();
    expect(getBodies(BATCH_PLANS)).toEqual([{transactionUuids: ['second', 'first']}]);
    store.dispatch(actions.createBatchLoan(plan));
    await wait();
    expect(getBodies(BATCH_LOAN)).toEqual([
      {repaymentOptionUuid: 'plan', checkoutToken: 'checkout'},
    ]);
    store.dispatch(actions.addBatchTransaction(second));
    expect(getBatch()?.createLoanDetails).toMatchObject({
      batchTransactionUuid: 'batch',
      repaymentOptionUuid: 'plan',
    });
    store.dispatch(actions.confirmBatchLoan());
    await wait();
    expect(getBodies(BATCH_LOAN).at(-1)).toEqual({batchTransactionUuid: 'batch'});

    store.dispatch(actions.removeBatchTransaction(second));
    expect(getBatch()?.selectedTransactions).toEqual([first]);
    expect(getBatch()?.paymentOptions).toBeUndefined();
    expect(getBatch()?.createLoanDetails).toBeUndefined();
  });

  test('plans for a previous selection of purchases are ignored', async () => {
    backEnd.responses[BATCH_PLANS] = {delayMs: 500, body: offer};
    const {store, getBatch} = openStatement();
    store.dispatch(actions.addBatchTransaction(first));
    store.dispatch(actions.getBatchFinancingOptions());
    await wait(100);
    store.dispatch(actions.addBatchTransaction(second));
    await wait(1000);
    expect(getBatch()?.paymentOptions).toBeUndefined();
  });
});

test('pressing the order button twice orders one physical card', async () => {
  backEnd.responses[ORDER] = {delayMs: 500};
  const store = createSignedInStore();
  store.dispatch(setAddress({street: 'Calle Colibrí'}));
  store.dispatch(actions.setName('Ana Ramírez'));
  store.dispatch(actions.setPin('1357'));
  store.dispatch(actions.orderCard());
  await wait(100);
  store.dispatch(actions.orderCard());
  await wait(1000);
  expect(getBodies(ORDER)).toEqual([
    {
      address: {street: 'Calle Colibrí'},
      potentialNameOnCard: {firstName: 'Ana', lastName: 'Ramírez'},
      pin: '1357',
    },
  ]);
  expect(appNavigator.opened).toEqual(['UseEverywhere', 'UseEverywhereSuccessCardOrdered']);
});

test('after a PIN change, the card details are refetched a second later and the cards open', async () => {
  const store = createSignedInStore();
  store.dispatch(actions.getUseEverywhereDetails());
  store.dispatch(actions.setNewPin('9753'));
  store.dispatch(actions.changePhysicalCardPin());
  await wait(900);
  expect(backEnd.countRequestsTo(DETAILS)).toBe(1);
  await wait(200);
  expect(backEnd.countRequestsTo(DETAILS)).toBe(2);
  expect(appNavigator.screenName).toBe('UseEverywhere');
});

test.each([
  ['this card was added last', actions.tokenizeCard('card'), 1],
  ['another card was added after it', tokenizePreAuthCard('other card'), 0],
])("the wallet's token is reported when %s", async (_, lastAction, reports) => {
  let sendToken = (_token: string) => {};
  jest.spyOn(wallet, 'onWalletToken').mockImplementation(listener => {
    sendToken = listener;
    return () => {
      sendToken = () => {};
    };
  });
  const store = createSignedInStore();
  store.dispatch(actions.tokenizeCard('card'));
  store.dispatch(lastAction);
  await wait();
  sendToken('token');
  await wait();
  expect(backEnd.countRequestsTo('provision/card/response')).toBe(reports);
});

test('the error for a rejected card number disappears when the user edits the number', async () => {
  const store = createSignedInStore();
  backEnd.responses[ACTIVATION] = {status: 400, body: {message: 'Check the number'}};
  store.dispatch(actions.getActivateCard());
  await wait();
  expect(store.getState().useEverywhere.activationError).toBe('Check the number');
  expect(readAlert()).toBe('');
  store.dispatch(actions.setActivateCardNumber('5200'));
  expect(store.getState().useEverywhere.activationError).toBe('');
});

test('a card can be locked while its replacement is in flight', async () => {
  const store = createSignedInStore();
  backEnd.responses['use-everywhere/card/old/request'] = {delayMs: 50_000};
  backEnd.responses[LOCK] = {};
  store.dispatch(actions.requestNewCard('old'));
  store.dispatch(actions.lockCard('old'));
  await wait();
  expect(backEnd.countRequestsTo(LOCK)).toBe(1);
});

test('the contract is signed before the user orders a physical card', async () => {
  const store = createSignedInStore();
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
