import {hostToasts} from '#/core/toasts';
import {getPaymentPart, processPayment, setPaymentHeader} from '#/credit/actions';
import {cardPayments} from '#/platform/cardPayments';
import {resumedSession, setCredentials} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore, createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {generateUUID} from './idempotencyKey';

const PAYMENT_PATH = 'cards/make-payment';
const PAYMENT_HEADER_PATH = 'v2/app/repayment/make-payment-details';
const payment = {
  cardUuid: 'card',
  amount: {amountE5: 100_00000, currencyCode: 'MXN'},
  idempotencyKey: generateUUID('10000000', 'card'),
};
const createHeaderWithDebt = (pesos: number) => ({
  totalDue: {amount: {amountE5: pesos * 100_000, currencyCode: 'MXN'}},
  speiRepaymentDetails: {},
  cards: [{uuid: 'card', brand: 'Visa', lastFourDigits: '4242'}],
});
const handleNextAction = jest.spyOn(cardPayments, 'handleNextAction');
const readPayment = jest.spyOn(cardPayments, 'readPayment');

const succeeded = {paymentIntent: {status: 'Succeeded', clientSecret: 'secret'}} as const;
const succeedNow = () =>
  ({paymentIntent: {...succeeded.paymentIntent, created: String(Date.now())}}) as const;
const requiresAction = {paymentIntent: {status: 'RequiresAction', clientSecret: 'next'}} as const;
const withStatus = (
  status: 'Processing' | 'RequiresCapture' | 'RequiresPaymentMethod',
  declineCode?: string,
) => ({paymentIntent: {status, clientSecret: 'secret', lastPaymentError: {declineCode}}}) as const;
const failed = {error: {code: 'Failed', message: 'Declined'}} as const;
const canceledByUser = {
  error: {code: 'Canceled', message: 'The payment has been canceled'},
} as const;
const unreadable = {error: {code: 'Unknown', message: 'Failed to fetch'}} as const;

/** The client secret of the payment in the latest response. */
let latestClientSecret = '';
let paymentCount = 0;

function respondWithNewPayment() {
  paymentCount++;
  latestClientSecret = `secret ${paymentCount}`;
  backEnd.responses[PAYMENT_PATH] = {body: {paymentIntentClientSecret: latestClientSecret}};
}

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('MakePaymentSingleOption');
  localStorage.clear();
  handleNextAction.mockReset();
  readPayment.mockReset().mockResolvedValue(succeeded);
  document.body.replaceChildren();
  backEnd.open();
  respondWithNewPayment();
  backEnd.responses[PAYMENT_HEADER_PATH] = {body: createHeaderWithDebt(300)};
  backEnd.responses['device/state'] = {};
});

/** Creates a store that shows a debt of 300 pesos. */
function createStoreWithDebt() {
  const store = createSignedInStore();
  store.dispatch(setPaymentHeader(createHeaderWithDebt(300) as never));
  return store;
}

const getUnconfirmed = ({getState}: ReturnType<typeof createStore>) => getState().pendingOperations;

afterEach(() => jest.useRealTimers());

test('the idempotency key is always the same for the same texts', () => {
  expect(generateUUID('abc')).toBe('0001-7862-0000-0000-000000000000');
  expect(generateUUID('a', 'bc')).toBe(generateUUID('abc'));
  expect(generateUUID('')).toBe('0000-0000-0000-0000-000000000000');
});

test('a payment that is submitted twice is made once and opens its receipt', async () => {
  const store = createStoreWithDebt();
  readPayment.mockResolvedValueOnce(requiresAction);
  handleNextAction.mockResolvedValueOnce(requiresAction).mockResolvedValueOnce(succeeded);
  store.dispatch(processPayment(payment));
  store.dispatch(processPayment(payment));
  await wait(1000);
  store.dispatch(getPaymentPart('debt'));
  await wait(3500);
  expect(backEnd.countRequestsTo(PAYMENT_PATH)).toBe(1);
  expect(handleNextAction.mock.calls).toEqual([[latestClientSecret], ['next']]);
  // The debt was refetched, but the loading flag stays set until the receipt opens.
  expect(store.getState().repayment.isAwaitingNetworkRequest).toBe(true);
  expect(appNavigator.opened).toEqual([]);
  await wait(1000);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
  expect(store.getState().repayment).toMatchObject({
    isAwaitingNetworkRequest: false,
    threeDSecureDetails: null,
  });
  expect(getUnconfirmed(store)).toEqual([]);
});

test('if the user leaves the screen during a payment, a toast shows the result', async () => {
  const toasts: string[] = [];
  const stop = hostToasts(({title, text}) => toasts.push(`${title} ${text}`));
  const store = createStoreWithDebt();
  handleNextAction.mockResolvedValue(succeeded);
  store.dispatch(processPayment(payment));
  await wait(1000);
  appNavigator.goTo('BillPay');
  await wait(6000);
  stop();
  expect(appNavigator.opened).toEqual([]);
  expect(toasts).toEqual([expect.stringMatching(/^Thank you.*Visa \*4242, \$100\.00$/)]);
});

/** The screen shows the error of a failed payment. If the outcome is unknown, an alert opens instead. */
test.each([
  [failed, 'insufficient_funds', /small charge to verify/],
  [failed, 'expired_card', /bank declined/],
  [failed, undefined, /different card/],
])('the result %j with the reason %s is shown as a failure', async (result, reason, message) => {
  const store = createStoreWithDebt();
  handleNextAction.mockResolvedValue(result);
  readPayment.mockResolvedValue(withStatus('RequiresPaymentMethod', reason));
  store.dispatch(processPayment(payment));
  await wait(10_000);
  const {errorMessage, isAwaitingNetworkRequest, threeDSecureDetails} = store.getState().repayment;
  expect(handleNextAction).toHaveBeenCalledTimes(1);
  expect(errorMessage.message).toMatch(message);
  expect(readAlert()).toBe('');
  expect([isAwaitingNetworkRequest, threeDSecureDetails]).toEqual([false, null]);
  expect(appNavigator.opened).toEqual([]);
});

const UNCONFIRMED_MESSAGE = /don't know yet.*Payment with Visa \*4242, \$100\.00/;

test.each([
  ['still processed by the bank', withStatus('Processing'), UNCONFIRMED_MESSAGE],
  ['only authorised', withStatus('RequiresCapture'), UNCONFIRMED_MESSAGE],
  ['not yet confirmed at the bank', requiresAction, UNCONFIRMED_MESSAGE],
  ['unreadable', unreadable, UNCONFIRMED_MESSAGE],
])(
  'a payment that is %s stays unconfirmed, and the user is warned before another payment',
  async (...values) => {
    const [, result, message] = values;
    const store = createStoreWithDebt();
    backEnd.responses['v2/bootstrap'] = {body: {}};
    handleNextAction.mockResolvedValue(result === requiresAction ? canceledByUser : result);
    readPayment.mockResolvedValue(result);
    store.dispatch(processPayment(payment));
    await wait(20_000);
    expect(readAlert()).toMatch(message);
    expect(store.getState().repayment.errorMessage.message).toBe('');
    document.body.replaceChildren();

    const requests = backEnd.countRequestsTo(PAYMENT_PATH);
    store.dispatch(processPayment({...payment, idempotencyKey: 'another amount'}));
    await wait(1000);
    expect(backEnd.countRequestsTo(PAYMENT_PATH)).toBe(requests);
    expect(readAlert()).toMatch(message);
    expect(readAlert()).toMatch(/both are charged/);
    pressInAlert('Close');

    readPayment.mockResolvedValue(succeeded);
    store.dispatch(bootstrap());
    await wait(6000);
    expect(readAlert()).toMatch(/It was made/);
  },
);

/** Makes a payment that the bank is still processing. */
async function payAndAwaitBank() {
  const store = createStoreWithDebt();
  backEnd.responses['v2/bootstrap'] = {body: {}};
  handleNextAction.mockResolvedValue(withStatus('Processing'));
  readPayment.mockResolvedValue(withStatus('Processing'));
  store.dispatch(processPayment(payment));
  await wait(20_000);
  pressInAlert('Close');
  return store;
}

test.each([
  ['before the user pays again', false, succeeded],
  ['while the app checks it', true, succeeded],
  ['while an alert warns the user', true, withStatus('Processing')],
])(
  'if a payment succeeds %s, the new payment is not sent',
  async (_, isBeingChecked, nextResult) => {
    const store = await payAndAwaitBank();
    readPayment.mockResolvedValue(nextResult);
    if (isBeingChecked) {
      readPayment.mockResolvedValueOnce(succeeded);
      store.dispatch(bootstrap());
      await wait(1000);
    }
    store.dispatch(processPayment({...payment, idempotencyKey: 'another amount'}));
    await wait(10_000);
    pressInAlert('Make another payment');
    await wait(1000);
    expect(backEnd.countRequestsTo(PAYMENT_PATH)).toBe(1);
    expect(readAlert()).toMatch(/It was made.*\$100\.00/);
  },
);

/** Restarts the app and enters the PIN. */
function restart() {
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(setPaymentHeader(createHeaderWithDebt(300) as never));
  store.dispatch(resumedSession());
  store.dispatch(verifiedLockScreenPin());
  return store;
}

test('the alert about a successful payment appears again after a restart, until the user has closed it', async () => {
  backEnd.responses['v2/bootstrap'] = {body: {}};
  const store = createStoreWithDebt();
  readPayment.mockResolvedValue(withStatus('Processing'));
  handleNextAction.mockResolvedValue(withStatus('Processing'));
  store.dispatch(processPayment(payment));
  await wait(20_000);
  pressInAlert('Close');
  readPayment.mockResolvedValue(succeeded);
  store.dispatch(bootstrap());
  await wait(8000);
  expect(readAlert()).toMatch(/It was made/);

  document.body.replaceChildren();
  const restarted = restart();
  await wait(8000);
  expect(readAlert()).toMatch(/It was made/);
  pressInAlert('Close');
  await wait(1000);
  expect(getUnconfirmed(restarted)).toEqual([]);
});

test.each([
  ['lost', {status: 500}],
  ['garbled', {text: '{', contentType: 'application/json'}],
])(
  'a payment whose response was %s can be confirmed again, even after a restart',
  async (_, response) => {
    backEnd.responses['v2/bootstrap'] = {body: {}};
    backEnd.responses[PAYMENT_PATH] = response;
    createStoreWithDebt().dispatch(processPayment(payment));
    await wait(20_000);
    expect(readAlert()).toMatch(UNCONFIRMED_MESSAGE);
    pressInAlert('Close');
    await wait(1000);

    // Without a client secret, the app can't read the payment's status.
    const store = restart();
    await wait(10 * 60_000);
    store.dispatch(bootstrap());
    await wait(1000);
    expect(readAlert()).toBe('');
    store.dispatch(processPayment({...payment, idempotencyKey: 'another amount'}));
    await wait(1000);
    expect(readAlert()).toMatch(/both are charged/);
    pressInAlert('Close');
    await wait(1000);
    backEnd.responses[PAYMENT_PATH] = {status: 400, body: {message: 'Not now'}};
    store.dispatch(processPayment(payment));
    await wait(7000);
    expect(store.getState().repayment.errorMessage.message).toBe('Not now');
    respondWithNewPayment();
    handleNextAction.mockResolvedValue(succeeded);
    store.dispatch(processPayment(payment));
    await wait(7000);
    expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
    expect(getUnconfirmed(store)).toEqual([]);
  },
);

test('after a lost response, a payment has not failed only because the bank declined an earlier attempt', async () => {
  const store = createStoreWithDebt();
  readPayment.mockResolvedValue(unreadable);
  store.dispatch(processPayment(payment));
  await wait(20_000);
  pressInAlert('Close');
  await wait(1000);
  backEnd.responses[PAYMENT_PATH] = {status: 500};
  store.dispatch(processPayment(payment));
  await wait(1000);
  readPayment.mockResolvedValue(withStatus('RequiresPaymentMethod'));
  await wait(20_000);
  expect(readAlert()).toMatch(UNCONFIRMED_MESSAGE);
  expect(store.getState().repayment.errorMessage.message).toBe('');
});

test('a payment is not sent again after a day, because it could be charged twice', async () => {
  const store = createStoreWithDebt();
  const payAgainAfter = async (hours: number) => {
    pressInAlert('Close');
    jest.setSystemTime(Date.now() + hours * 3_600_000);
    backEnd.open();
    backEnd.responses[PAYMENT_PATH] = {status: 500};
    await wait(1000);
    store.dispatch(processPayment(payment));
    await wait(20_000);
    return backEnd.countRequestsTo(PAYMENT_PATH);
  };
  backEnd.responses[PAYMENT_PATH] = {status: 500};
  store.dispatch(processPayment(payment));
  await wait(20_000);
  expect(await payAgainAfter(20)).toBe(1);
  expect(await payAgainAfter(5)).toBe(0);
  expect(readAlert()).toMatch(/\$100\.00.*Check whether/);
});

test('if the back end mistakes the next instalment for a retry, the app does not show it as paid', async () => {
  const store = createStoreWithDebt();
  backEnd.responses[PAYMENT_PATH] = {status: 500};
  readPayment.mockResolvedValue(succeedNow());
  store.dispatch(processPayment(payment));
  await wait(20_000);
  pressInAlert('Close');
  await wait(1000);
  respondWithNewPayment();
  store.dispatch(processPayment(payment));
  await wait(7000);
  expect(readAlert()).toMatch(/It was made.*\$100\.00.*not charged again.*Close$/);
  pressInAlert('Close');
  await wait(1000);
  expect(getUnconfirmed(store)).toEqual([]);

  // Another phone doesn't know the first payment.
  localStorage.clear();
  const other = createStoreWithDebt();
  backEnd.responses[PAYMENT_HEADER_PATH] = {body: createHeaderWithDebt(300)};
  other.dispatch(processPayment(payment));
  await wait(7000);
  expect(other.getState().repayment.errorMessage.message).toMatch(/not charged again/);
  expect(other.getState().pendingOperations).toEqual([]);
  expect(appNavigator.opened).toEqual([]);

  readPayment.mockResolvedValue(succeedNow());
  handleNextAction.mockResolvedValue(succeeded);
  other.dispatch(processPayment(payment));
  await wait(7000);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
});

test('a payment that was started on another phone can be confirmed on this phone', async () => {
  const createdEarlier = {...requiresAction.paymentIntent, created: String(Date.now() - 3_600_000)};
  readPayment.mockResolvedValueOnce(unreadable).mockResolvedValue({paymentIntent: createdEarlier});
  handleNextAction.mockResolvedValue({paymentIntent: {...createdEarlier, status: 'Succeeded'}});
  createStoreWithDebt().dispatch(processPayment(payment));
  await wait(9000);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
});

test('without the card-payment service, a lower debt confirms the payment', async () => {
  const isAvailable = jest.replaceProperty(cardPayments, 'isAvailable', false);
  const store = createStoreWithDebt();
  handleNextAction.mockResolvedValue(unreadable);
  readPayment.mockResolvedValue(unreadable);
  store.dispatch(processPayment(payment));
  await wait(1000);
  backEnd.responses[PAYMENT_HEADER_PATH] = {body: createHeaderWithDebt(200)};
  await wait(20_000);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
  isAvailable.restore();
});

test('without the card-payment service, a payment has not failed only because the debt stays the same', async () => {
  const isAvailable = jest.replaceProperty(cardPayments, 'isAvailable', false);
  const store = createStoreWithDebt();
  backEnd.responses['v2/bootstrap'] = {body: {}};
  handleNextAction.mockResolvedValue(unreadable);
  readPayment.mockResolvedValue(unreadable);
  store.dispatch(processPayment(payment));
  await wait(20_000);
  expect(readAlert()).toMatch(UNCONFIRMED_MESSAGE);
  pressInAlert('Close');
  await wait(10 * 60_000);
  store.dispatch(bootstrap());
  await wait(1000);
  expect(readAlert()).toBe('');
  isAvailable.restore();
});

test('a payment that succeeded while the connection was lost opens its receipt', async () => {
  const store = createStoreWithDebt();
  handleNextAction.mockResolvedValue(unreadable);
  readPayment.mockResolvedValueOnce(requiresAction).mockResolvedValueOnce(unreadable);
  store.dispatch(processPayment(payment));
  await wait(9000);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
});

test("after a restart during the bank's confirmation, the user can continue, and is warned before another payment", async () => {
  readPayment.mockResolvedValue(requiresAction);
  handleNextAction.mockReturnValue(new Promise(() => {}));
  createStoreWithDebt().dispatch(processPayment(payment));
  await wait(1000);
  const store = restart();
  await wait(1000);
  expect(readAlert()).toMatch(UNCONFIRMED_MESSAGE);
  pressInAlert('Close');
  await wait(1000);

  store.dispatch(processPayment({...payment, idempotencyKey: 'another amount'}));
  await wait(1000);
  expect(readAlert()).toMatch(/both are charged/);
  pressInAlert('Close');
  await wait(1000);
  expect(backEnd.countRequestsTo(PAYMENT_PATH)).toBe(1);
  // Submitting the same payment again doesn't charge the card twice, because the idempotency key is the same.
  handleNextAction.mockResolvedValue(succeeded);
  store.dispatch(processPayment(payment));
  await wait(8000);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
  expect(getUnconfirmed(store)).toEqual([]);
});

test('after a restart, a payment is not checked before the user has entered the PIN', async () => {
  handleNextAction.mockReturnValue(new Promise(() => {}));
  createStoreWithDebt().dispatch(processPayment(payment));
  await wait(1000);
  readPayment.mockClear();
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(resumedSession());
  await wait(10_000);
  expect(readPayment).not.toHaveBeenCalled();

  readPayment.mockResolvedValue(succeeded);
  store.dispatch(verifiedLockScreenPin());
  await wait(6000);
  expect(readAlert()).toMatch(/It was made.*\$100\.00/);
  pressInAlert('See receipt');
  await wait(1000);
  expect(appNavigator).toMatchObject({
    screenName: 'RepaymentConfirmation',
    params: {amount: '$100.00'},
  });
});
