import type {Bill} from '#/api/types/billPay';
import type {Product} from '#/api/types/home';
import {navigationRef} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import {setSelectedDebitCard} from '#/credit/actions';
import {analytics} from '#/platform/analytics';
import {attribution} from '#/platform/attribution';
import {cardPayments, type NextActionResult} from '#/platform/cardPayments';
import {notificationPermission} from '#/platform/notificationPermission';
import {logout, resumedSession} from '#/session/auth/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';
import {getBillsToPay} from './hub/actions';
import {openBill} from './hub/openBill';

const LOAN = 'billpay-loan';
const OPTIONS = 'bills/payment-options/bill';
const REMINDERS = 'bill-pay-hub/biller-products/to-remind';
const HUB_BILLS = 'bill-pay-hub/bills-to-pay';
const ACTIVE_LOANS = 'v2/app/repayment/active-and-authorized-loans';

const power: Product = {uuid: 'power', title: 'Luz'};
const bill: Bill = {uuid: 'bill', currencyCode: 'MXN'};
const number = {productUuid: 'package', accountId: '123', inputType: 'ACCOUNT_NUMBER'} as const;
const amount = {amountE5: 48_600_000, currencyCode: 'MXN'};
const planRequest = {billUuid: 'bill', amount, quantity: 1};
const loanRequest = {
  ...planRequest,
  loanSessionUuid: 'session',
  repaymentOptionUuid: 'plan',
  deviceStateRequest: null,
};
const confirmation = {
  isFirstLoan: false,
  confirmationMessage: '¡Listo!',
  confirmationReference: {reference: 'TV1'},
  amount: '$486.00',
  installments: 4,
  firstDueDate: '15 de enero',
  beneficiaryAccountId: '123',
};
const confirmationWithBank = {
  ...confirmation,
  threeDSecureDetails: {paymentIntentClientSecret: 'secret'},
};

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
const handleNextAction = jest.spyOn(cardPayments, 'handleNextAction');
const readPayment = jest.spyOn(cardPayments, 'readPayment');
const checkPermission = jest.spyOn(notificationPermission, 'check');

/** The payment screen is open until a test closes it. */
let routes: {key: string; name: string}[];

beforeEach(() => {
  jest.useFakeTimers();
  routes = [{key: 'payment', name: 'BillPayment'}];
  navigationRef.current = {addListener() {}} as never;
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => routes.at(-1));
  jest.spyOn(navigationRef, 'getRootState').mockImplementation(() => ({routes}) as never);
  navigate.mockClear();
  handleNextAction.mockReset();
  readPayment.mockReset();
  checkPermission.mockResolvedValue('granted');
  document.body.replaceChildren();
  localStorage.clear();
  backEnd.open();
  backEnd.responses['device/state'] = {};
  backEnd.responses.bills = {body: bill};
  backEnd.responses[OPTIONS] = {body: {paymentOptions: []}};
  backEnd.responses[LOAN] = {body: {loanInfo: {loanUuid: 'loan', breakdown: [], schedule: []}}};
  backEnd.responses[REMINDERS] = {body: {billerProductsToRemind: []}};
  backEnd.responses[HUB_BILLS] = {body: {billsToPay: []}};
  backEnd.responses[ACTIVE_LOANS] = {body: {upcomingLoans: []}};
});

afterEach(() => jest.useRealTimers());

const MINUTE_MS = 60_000;

const getBodies = (method: string, path: string) =>
  backEnd.requests
    .filter(request => request.path === path && request.method === method)
    .map(({body}) => body);
const getOpenedRoutes = () =>
  (navigate.mock.calls as unknown as [string, object?][]).map(([name, params]) => ({name, params}));
const getRouteNames = () => getOpenedRoutes().map(({name}) => name);

function start() {
  const store = createSignedInStore();
  store.dispatch(actions.updateSelectedProduct(power));
  return store;
}

/** Enters all data of a payment, so that the test only has to confirm it. */
async function enterPayment() {
  const store = start();
  for (const action of [
    actions.createBill(number),
    actions.getPaymentOptionsResponse(planRequest),
    actions.createBillPayLoanResponse(loanRequest),
  ]) {
    store.dispatch(action);
    await wait();
  }
  store.dispatch(setSelectedDebitCard({uuid: 'card', brand: 'Visa', lastFourDigits: '1'}));
  return store;
}

test.each([
  ['details of a bill', actions.createBill(number), actions.clearBillState(), 'bills'],
  [
    'details of the previous bill',
    actions.createBill(number),
    actions.updateSelectedProduct(power),
    'bills',
  ],
  ['plans', actions.getPaymentOptionsResponse(planRequest), actions.clearBillState(), OPTIONS],
  [
    'terms of a loan',
    actions.createBillPayLoanResponse(loanRequest),
    actions.getPaymentOptionsResponse(planRequest),
    LOAN,
  ],
])(
  'a late response with %s is ignored after the user has gone back',
  async (_, action, goBack, path) => {
    const store = start();
    backEnd.responses[path] = {...backEnd.responses[path], delayMs: 1000};
    store.dispatch(action);
    await wait();
    expect(store.getState().billPayment.isAwaitingNetworkRequest).toBe(true);
    store.dispatch(goBack);
    await wait(2000);
    expect(store.getState().billPayment).toMatchObject({
      createBillResponse: null,
      createBillPayLoanResponse: null,
      isAwaitingNetworkRequest: false,
      errorMessage: {message: ''},
    });
  },
);

test("a rejected account number stays, and the biller's error message is shown", async () => {
  const store = start();
  backEnd.responses.bills = {status: 400, body: {message: 'No existe'}};
  store.dispatch(actions.createBill(number));
  await wait();
  expect(store.getState().billPayment).toMatchObject({
    accountNumber: '123',
    errorMessage: {message: 'No existe'},
    isAwaitingNetworkRequest: false,
  });
});

test.each([
  ['without a card', false, 'granted', [], {loanUuid: 'loan'}],
  ['with a card', true, 'denied', ['NotificationPrompt'], {loanUuid: 'loan', cardUuid: 'card'}],
] as const)(
  'confirming a bill twice pays it once (%s)',
  async (_, needsCard, permission, question, request) => {
    checkPermission.mockResolvedValue(permission);
    const store = await enterPayment();
    backEnd.responses[LOAN] = {body: confirmation};
    const confirm = actions.confirmBillPayLoan({
      requiresDebitCard: needsCard,
      addBillerToRemind: true,
    });
    store.dispatch(confirm);
    store.dispatch(confirm);
    await wait();
    expect(getBodies('PUT', LOAN)).toEqual([request]);
    expect(getRouteNames()).toEqual(['Home', 'SuccessBillPayLoan', ...question]);
    expect(getOpenedRoutes().at(-1)?.params).toMatchObject({
      amount: '$486.00',
      beneficiaryAccountId: '123',
      biller: power.title,
      confirmationReference: 'TV1',
      inputType: 'ACCOUNT_NUMBER',
      firstDueDate: '15 de enero',
      installments: 4,
    });
    expect(getBodies('POST', REMINDERS)).toEqual([
      {
        billerProductUuid: 'package',
        accountId: '123',
        accountIdType: 'ACCOUNT_NUMBER',
        billPayFlowLoanUuid: 'loan',
      },
    ]);
    expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(1);
  },
);

const createResult = (name: 'Succeeded' | 'RequiresCapture' | 'RequiresAction') =>
  ({paymentIntent: {status: name, clientSecret: 'next'}}) as const;
const declinedResult: NextActionResult = {
  paymentIntent: {
    status: 'RequiresPaymentMethod',
    clientSecret: 'next',
    lastPaymentError: {declineCode: 'insufficient_funds'},
  },
};
const unreadableResult: NextActionResult = {error: {code: 'Unknown', message: 'Failed to fetch'}};

async function confirmWithBank(result: NextActionResult) {
  handleNextAction.mockResolvedValue(result);
  readPayment.mockResolvedValue(result);
  const store = await enterPayment();
  backEnd.responses[LOAN] = {body: confirmationWithBank};
  const confirm = () => {
    store.dispatch(actions.confirmBillPayLoan({requiresDebitCard: true, addBillerToRemind: true}));
    return wait(10_000);
  };
  await confirm();
  return {store, confirm};
}

test.each([createResult('Succeeded'), createResult('RequiresCapture')])(
  "a bill is paid if the card's bank approves: %j",
  async result => {
    await confirmWithBank(result);
    expect(handleNextAction.mock.calls).toEqual([['secret']]);
    expect(getOpenedRoutes()).toEqual([
      {name: 'Home'},
      {
        name: 'SuccessLoan',
        params: {confirmationMessage: '¡Listo!', confirmationReference: {reference: 'TV1'}},
      },
    ]);
    expect(getBodies('POST', REMINDERS)).toHaveLength(1);
  },
);

test('if the bank declines, the bill stays unpaid and can be confirmed again', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockClear();
  const {store, confirm} = await confirmWithBank(declinedResult);
  const names = logEvent.mock.calls.map(([name]) => name);
  expect(names.flatMap(name => name.match(/3ds_(success|declined|error)/)?.[1] ?? [])).toEqual([
    'declined',
  ]);
  expect(handleNextAction).toHaveBeenCalledTimes(1);
  const {billPayment, repayment} = store.getState();
  expect(billPayment.errorMessage.message).toMatch(/small charge/);
  expect(billPayment.isAwaitingNetworkRequest || repayment.isAwaitingNetworkRequest).toBe(false);
  expect(repayment.threeDSecureDetails).toBeNull();
  expect([getOpenedRoutes(), getBodies('POST', REMINDERS)]).toEqual([[], []]);

  // Choosing a plan again doesn't open the bank's confirmation.
  backEnd.responses[LOAN] = {body: {loanInfo: {loanUuid: 'loan', breakdown: [], schedule: []}}};
  store.dispatch(actions.createBillPayLoanResponse(loanRequest));
  await wait();
  expect(handleNextAction).toHaveBeenCalledTimes(1);
  backEnd.responses[LOAN] = {body: confirmationWithBank};
  await confirm();
  expect(handleNextAction).toHaveBeenCalledTimes(2);
});

test('if the bank requires another confirmation, the next attempt is logged before its reason', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockClear();
  await confirmWithBank(createResult('RequiresAction'));
  const names = logEvent.mock.calls.map(([name]) => name).join();
  expect(names.match(/attempt_3ds|requires_action/g)).toEqual([
    'attempt_3ds',
    ...['attempt_3ds', 'requires_action'],
    ...['attempt_3ds', 'requires_action'],
    ...['attempt_3ds', 'requires_action'],
    // The bank requires a fifth confirmation, but there is no fifth attempt.
    'requires_action',
  ]);
});

test('while the bank waits for a confirmation, paying with another card shows a warning first', async () => {
  const {store, confirm} = await confirmWithBank(createResult('RequiresAction'));
  expect(handleNextAction).toHaveBeenCalledTimes(4);
  expect(readAlert()).toMatch(/don't know yet.*Luz, 123, \$486\.00/);
  expect(store.getState().billPayment.errorMessage.message).toBe('');
  document.body.replaceChildren();

  store.dispatch(setSelectedDebitCard({uuid: 'other', brand: 'Visa', lastFourDigits: '1111'}));
  const requests = getBodies('PUT', LOAN).length;
  await confirm();
  expect(readAlert()).toMatch(/both are charged/);
  expect(getBodies('PUT', LOAN)).toHaveLength(requests);
  pressInAlert('Make another payment');
  await wait();
  expect(getBodies('PUT', LOAN).at(-1)).toMatchObject({cardUuid: 'other'});
});

const otherCard = {uuid: 'other', brand: 'MasterCard', lastFourDigits: '1111'};
const confirmationWithOtherBank = {
  ...confirmation,
  threeDSecureDetails: {paymentIntentClientSecret: 'second'},
};

/** Pays with another card while the first card's bank waits. Stops at the warning that both may be charged. */
async function chooseOtherCard() {
  const {store, confirm} = await confirmWithBank(createResult('RequiresAction'));
  pressInAlert('Close');
  await wait();
  store.dispatch(setSelectedDebitCard(otherCard));
  await confirm();
  return store;
}

test('if the first card pays while the second is being charged, the second bank is not contacted', async () => {
  const store = await chooseOtherCard();
  backEnd.responses[LOAN] = {body: confirmationWithOtherBank, delayMs: 30_000};
  pressInAlert('Make another payment');
  await wait(1000);
  readPayment.mockResolvedValue(createResult('Succeeded'));
  backEnd.responses[ACTIVE_LOANS] = {body: {upcomingLoans: [{loanUuid: 'loan'}]}};
  store.dispatch(actions.updateSelectedProduct(power));
  store.dispatch(actions.createBill(number));
  await wait();
  store.dispatch(actions.createBillPayLoanResponse(loanRequest));
  await wait();
  expect(readAlert()).toMatch(/It was made/);
  handleNextAction.mockClear();
  await wait(40_000);
  expect(handleNextAction).not.toHaveBeenCalled();
});

test("a payment whose status can't be read is shown as unconfirmed, not as failed", async () => {
  const {store} = await confirmWithBank(unreadableResult);
  await wait(5000);
  expect(readAlert()).toMatch(/don't know yet.*Luz, 123, \$486\.00/);
  expect(store.getState().billPayment).toMatchObject({
    errorMessage: {message: ''},
    isAwaitingNetworkRequest: false,
  });
});

test.each([
  ['has approved', createResult('Succeeded'), 0, /It was made/],
  ['holds the money', createResult('RequiresCapture'), 0, /It was made/],
  ['has declined', declinedResult, 0, /It wasn't made/],
  [
    'waits for a confirmation',
    createResult('RequiresAction'),
    3 * MINUTE_MS,
    /don't know yet.*both are charged/,
  ],
  [
    'is still processing the payment',
    {paymentIntent: {status: 'Processing', clientSecret: ''}},
    3 * MINUTE_MS,
    /don't know yet/,
  ],
] as const)(
  'after a restart, an alert shows the outcome if the bank %s',
  async (_, result, pause, message) => {
    const store = await enterPayment();
    backEnd.responses[LOAN] = {body: confirmationWithBank};
    handleNextAction.mockReturnValue(new Promise(() => {}));
    store.dispatch(actions.confirmBillPayLoan({requiresDebitCard: true, addBillerToRemind: false}));
    await wait();
    await wait(pause);
    readPayment.mockResolvedValue(result);
    createSignedInStore().dispatch(resumedSession());
    await wait();
    expect(readAlert()).toMatch(message);
  },
);

test("while a payment is unconfirmed, its account can't be paid again, but others can", async () => {
  const store = await enterPayment();
  backEnd.responses[LOAN] = {status: 500};
  store.dispatch(actions.confirmBillPayLoan({requiresDebitCard: false, addBillerToRemind: false}));
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet/);

  backEnd.responses[LOAN] = {body: {loanInfo: {loanUuid: 'second', breakdown: [], schedule: []}}};
  const billerProduct = {
    title: 'Luz',
    thumbnail: {imageUrl: ''},
    product: {...power, uuid: 'kept'},
  };
  openBill({
    status: 'CREATED',
    bill,
    billerProductToRemind: {uuid: 'reminder', accountId: '1-2 3', billerProduct},
    formattedAmount: {displayValue: '$486.00'},
  });
  store.dispatch(actions.createBillPayLoanResponse(loanRequest));
  await wait();
  expect(getBodies('POST', LOAN)).toHaveLength(1);
  expect(store.getState().billPayment.isAwaitingNetworkRequest).toBe(false);

  store.dispatch(actions.createBill({...number, accountId: '124'}));
  store.dispatch(actions.createBillPayLoanResponse(loanRequest));
  await wait();
  expect(getBodies('POST', LOAN)).toHaveLength(2);
});

test.each([
  ['an unpaid loan', {secondLoanIntervention: true}, ['SecondLoanIntervention'], ''],
  ['another reason', {loanRejectionReason: 'OTHER', message: 'Hoy no'}, [], 'Hoy no'],
])('a bill is not paid if its loan is rejected because of %s', async (_, body, opened, message) => {
  const store = await enterPayment();
  backEnd.responses[LOAN] = {status: 403, body};
  store.dispatch(actions.confirmBillPayLoan({requiresDebitCard: false, addBillerToRemind: true}));
  await wait();
  expect(getRouteNames()).toEqual(opened);
  expect(store.getState().billPayment).toMatchObject({
    errorMessage: {message},
    isAwaitingNetworkRequest: false,
  });
  expect(getBodies('POST', REMINDERS)).toEqual([]);
});

test.each([
  ['opens on top of the payment', [], ['InterventionEntry']],
  ["doesn't open on top of another screen", [{key: 'inbox', name: 'Inbox'}], []],
])('a required identity check %s', async (_, covering, opened) => {
  const store = start();
  backEnd.responses[LOAN] = {status: 403, body: {identityStatus: 'NOT_VERIFIED'}, delayMs: 1000};
  store.dispatch(actions.createBillPayLoanResponse(loanRequest));
  await wait();
  routes.push(...covering);
  await wait(1000);
  expect(getRouteNames()).toEqual(opened);
});

test('after a lost response, the app finds out that the bill was paid', async () => {
  const logEvent = jest.spyOn(attribution, 'logEvent').mockClear();
  const store = await enterPayment();
  store.dispatch(getBillsToPay());
  backEnd.responses[LOAN] = {status: 500};
  backEnd.responses[ACTIVE_LOANS] = {body: {upcomingLoans: [{loanUuid: 'loan'}]}};
  backEnd.responses['loan/details/loan/v2'] = {
    body: {overview: {}, paymentSchedule: {payments: []}},
  };
  store.dispatch(actions.confirmBillPayLoan({requiresDebitCard: false, addBillerToRemind: true}));
  await wait();
  expect(logEvent.mock.calls).toEqual([['PURCHASE', expect.objectContaining({value: 486})]]);
  expect(getRouteNames()).toEqual(['Home', 'LoanDetails']);
  expect(getBodies('POST', REMINDERS)).toHaveLength(1);
  expect(backEnd.countRequestsTo(HUB_BILLS)).toBeGreaterThan(1);
});

test.each([
  ['paid', {body: confirmation}, 'Luz, 123, $486.00', ''],
  ['rejected', {status: 403, body: {message: 'Hoy no'}}, undefined, 'Hoy no'],
])('the form for a second bill stays open when the first bill is %s', async (...values) => {
  const [, answer, toast, alert] = values;
  const showToast = jest.fn();
  hostToasts(showToast);
  const store = await enterPayment();
  backEnd.responses[LOAN] = {...answer, delayMs: 1000};
  store.dispatch(actions.confirmBillPayLoan({requiresDebitCard: false, addBillerToRemind: false}));
  await wait();
  routes = [{key: 'next', name: 'BillPayment'}];
  store.dispatch(actions.updateSelectedProduct({uuid: 'water', title: 'Agua'}));
  await wait();
  const next = store.getState().billPayment;
  expect(next.isAwaitingNetworkRequest).toBe(false);
  await wait(1000);
  expect(store.getState().billPayment).toEqual(next);
  expect(getOpenedRoutes()).toEqual([]);
  expect(showToast.mock.lastCall?.[0].text).toBe(toast);
  expect(readAlert()).toContain(alert);
});

test("a receipt shows its own code, even if another bill's response arrives while the bank waits", async () => {
  const store = await enterPayment();
  const confirm = (requiresDebitCard: boolean) =>
    store.dispatch(actions.confirmBillPayLoan({requiresDebitCard, addBillerToRemind: false}));
  const other = {...confirmation, confirmationReference: {reference: 'TV2'}};
  backEnd.responses[LOAN] = {body: other, delayMs: 1000};
  confirm(false);
  await wait();

  routes = [{key: 'next', name: 'BillPayment'}];
  store.dispatch(actions.updateSelectedProduct({uuid: 'water', title: 'Agua'}));
  const loanInfo = {loanUuid: 'next loan', breakdown: [], schedule: []};
  backEnd.responses[LOAN] = {body: {loanInfo}};
  store.dispatch(actions.createBillPayLoanResponse(loanRequest));
  await wait();
  backEnd.responses[LOAN] = {body: confirmationWithBank};
  let answerBank = (_: NextActionResult) => {};
  handleNextAction.mockReturnValue(
    new Promise(resolve => {
      answerBank = resolve;
    }),
  );
  confirm(true);
  await wait(2000);
  answerBank(createResult('Succeeded'));
  await wait();
  expect(getOpenedRoutes().at(-1)).toEqual({
    name: 'SuccessLoan',
    params: expect.objectContaining({confirmationReference: {reference: 'TV1'}}),
  });
});

test('each attempt to confirm a payment with the bank is reported with its number', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockClear();
  const {confirm} = await confirmWithBank(declinedResult);
  await confirm();
  const attempts = logEvent.mock.calls.flatMap(([, params]) => (params?.attempts ? [params] : []));
  const ids = {loanUuid: 'bill', sessionId: 'session'};
  expect(attempts).toEqual([
    {attempts: '0', ...ids},
    {attempts: '1', ...ids},
  ]);
});

test('plans are requested for the chosen quantity', async () => {
  start().dispatch(actions.getPaymentOptionsResponse({...planRequest, quantity: 3}));
  await wait();
  expect(backEnd.requests.find(({path}) => path === OPTIONS)?.query).toMatch(/quantity=3/);
});

test.each([
  ['bills', actions.createBill(number)],
  [OPTIONS, actions.getPaymentOptionsResponse(planRequest)],
  [LOAN, actions.createBillPayLoanResponse(loanRequest)],
])('a request to %s without a response shows an error within 20 seconds', async (path, action) => {
  const store = start();
  backEnd.responses[path] = {delayMs: 1000 * MINUTE_MS};
  store.dispatch(action);
  await wait(20_000);
  expect(store.getState().billPayment).toMatchObject({
    errorMessage: {message: expect.stringMatching(/connecting/)},
    isAwaitingNetworkRequest: false,
  });
});

test.each([
  ['power', 'ACCOUNT_NUMBER', true],
  ['power', 'BAR_CODE', false],
  ['water', 'ACCOUNT_NUMBER', false],
] as const)(
  'for the biller "%s" and the input type %s, the form offers to save the biller: %s',
  async (productUuid, inputType, canAdd) => {
    const store = start();
    const supportedInputs = [{type: 'ACCOUNT_NUMBER'}];
    backEnd.responses['bill-pay-hub/biller-products/available'] = {
      body: {billerProducts: [{...power, supportedInputs}]},
    };
    store.dispatch(actions.startCheckIfCanAddProductToBillPayHub({productUuid, inputType}));
    await wait();
    expect(store.getState().billPayment.canAddBillerToBillPayHub).toBe(canAdd);
  },
);

test('a logout while a bill is being paid stops all further requests for it', async () => {
  const store = await enterPayment();
  backEnd.responses[LOAN] = {delayMs: 9000, body: confirmation};
  store.dispatch(actions.confirmBillPayLoan({requiresDebitCard: false, addBillerToRemind: true}));
  await wait(2000);
  backEnd.requests = [];
  store.dispatch(logout());
  await wait(3000);
  expect(backEnd.requests.map(({method, path}) => `${method} ${path}`)).toEqual(['DELETE logout']);
});
