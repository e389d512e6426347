import {hostToasts} from '#/core/toasts';
import {processPayment, setPaymentHeader} from '#/credit/actions';
import {cardPayments} from '#/platform/cardPayments';
import {resumedSession, setCredentials} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore, createStore} from '#/testing/store';
import {generateUUID} from './idempotencyKey';

const PATH = 'cards/make-payment';
const PAYMENT_HEADER = 'v2/app/repayment/make-payment-details';
const payment = {
  cardUuid: 'card',
  amount: {amountE5: 100_00000, currencyCode: 'MXN'},
  idempotencyKey: generateUUID('10000000', 'card'),
};
const owe = (pesos: number) => ({
  totalDue: {amount: {amountE5: pesos * 100_000, currencyCode: 'MXN'}},
  speiRepaymentDetails: {},
  cards: [{uuid: 'card', brand: 'Visa', lastFourDigits: '4242'}],
});
const handleNextAction = jest.spyOn(cardPayments, 'handleNextAction');
const readPayment = jest.spyOn(cardPayments, 'readPayment');

const succeeded = {paymentIntent: {status: 'Succeeded', clientSecret: 'secret'}} as const;
const madeNow = () =>
  ({paymentIntent: {...succeeded.paymentIntent, created: String(Date.now())}}) as const;
const requiresAction = {paymentIntent: {status: 'RequiresAction', clientSecret: 'next'}} as const;
const withStatus = (status: 'Processing' | 'RequiresCapture' | 'RequiresPaymentMethod') =>
  ({paymentIntent: {status, clientSecret: 'secret'}}) as const;
const declined = (declineCode?: string) =>
  ({error: {code: 'Failed', message: 'Declined', declineCode}}) as const;
const closed = {error: {code: 'Canceled', message: 'The payment has been canceled'}} as const;
const unread = {error: {code: 'Unknown', message: 'Failed to fetch'}} as const;

/** Of the payment that the back end answers with. Each has one of its own. */
let secret = '';
let payments = 0;

function answerWithNewPayment() {
  payments++;
  secret = `secret ${payments}`;
  backEnd.answers[PATH] = {body: {paymentIntentClientSecret: secret}};
}

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('MakePaymentSingleOption');
  localStorage.clear();
  handleNextAction.mockReset();
  readPayment.mockReset().mockResolvedValue(succeeded);
  document.body.replaceChildren();
  backEnd.open();
  answerWithNewPayment();
  backEnd.answers[PAYMENT_HEADER] = {body: owe(300)};
  backEnd.answers['device/state'] = {};
});

/** Somebody who looks at what they owe. */
function createDebtor() {
  const store = createSignedInStore();
  store.dispatch(setPaymentHeader(owe(300) as never));
  return store;
}

afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

test('the key of a payment follows from what is paid and with which card', () => {
  expect(generateUUID('abc')).toBe('0001-7862-0000-0000-000000000000');
  expect(generateUUID('a', 'bc')).toBe(generateUUID('abc'));
  expect(generateUUID('')).toBe('0000-0000-0000-0000-000000000000');
});

test('a payment is made once, however often it is asked for, and ends with its receipt', async () => {
  const store = createDebtor();
  handleNextAction.mockResolvedValueOnce(requiresAction).mockResolvedValueOnce(succeeded);
  store.dispatch(processPayment(payment));
  store.dispatch(processPayment(payment));
  await wait(5.5);
  expect(backEnd.countOf(PATH)).toBe(1);
  expect(handleNextAction.mock.calls).toEqual([[secret], ['next']]);
  // The refresh has ended by now, and the button must still wait.
  expect(store.getState().repayment.isAwaitingNetworkRequest).toBe(true);
  expect(appNavigator.opened).toEqual([]);
  await wait(1);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
  expect(store.getState().repayment).toMatchObject({
    isAwaitingNetworkRequest: false,
    threeDSecureDetails: null,
  });
  expect(store.getState().pendingOperations).toEqual([]);
});

test('who has left while a card is charged stays there, and hears of it', async () => {
  const told: string[] = [];
  const stop = hostToasts(({title, text}) => told.push(`${title} ${text}`));
  const store = createDebtor();
  handleNextAction.mockResolvedValue(succeeded);
  store.dispatch(processPayment(payment));
  await wait(1);
  appNavigator.goTo('BillPay');
  await wait(6);
  stop();
  expect(appNavigator.opened).toEqual([]);
  expect(told).toEqual([expect.stringMatching(/^Thank you.*Visa \*4242, \$100\.00$/)]);
});

test('nothing is charged when something was paid elsewhere meanwhile', async () => {
  const store = createDebtor();
  backEnd.answers[PAYMENT_HEADER] = {body: owe(200)};
  store.dispatch(processPayment(payment));
  await wait(1);
  expect(backEnd.countOf(PATH)).toBe(0);
  expect(store.getState().repayment.errorMessage.message).toMatch(/owe has changed/);
});

/** An unclear outcome is shown in an alert, a failure on the screen. */
test.each([
  [declined('insufficient_funds'), /small charge to verify/],
  [declined('expired_card'), /bank declined/],
  [declined(), /different card/],
  [closed, /didn't finish/],
])('%j is shown, and not as a success', async (result, message) => {
  const store = createDebtor();
  handleNextAction.mockResolvedValue(result);
  readPayment.mockResolvedValue(withStatus('RequiresPaymentMethod'));
  store.dispatch(processPayment(payment));
  await wait(10);
  const {errorMessage, isAwaitingNetworkRequest, threeDSecureDetails} = store.getState().repayment;
  expect(handleNextAction).toHaveBeenCalledTimes(1);
  expect(errorMessage.message).toMatch(message);
  expect(readAlert()).toBe('');
  expect([isAwaitingNetworkRequest, threeDSecureDetails]).toEqual([false, null]);
  expect(appNavigator.opened).toEqual([]);
});

const UNCLEAR = /don't know yet.*Payment with Visa \*4242, \$100\.00/;
const WITH_BANK = /bank hasn't confirmed.*Payment with Visa \*4242, \$100\.00/;

test.each([
  ['still with the bank', withStatus('Processing'), WITH_BANK],
  ['held by the bank', withStatus('RequiresCapture'), WITH_BANK],
  ['left open at the bank', requiresAction, WITH_BANK],
  ['out of reach', unread, UNCLEAR],
])('a payment that is %s is not reported as failed, nor made again', async (...values) => {
  const [, result, message] = values;
  const store = createDebtor();
  backEnd.answers['v2/bootstrap'] = {body: {}};
  handleNextAction.mockResolvedValue(result === requiresAction ? closed : result);
  readPayment.mockResolvedValue(result);
  store.dispatch(processPayment(payment));
  await wait(20);
  expect(readAlert()).toMatch(message);
  expect(store.getState().repayment.errorMessage.message).toBe('');
  document.body.replaceChildren();

  const requests = backEnd.countOf(PATH);
  store.dispatch(processPayment({...payment, idempotencyKey: 'another amount'}));
  await wait(1);
  expect(backEnd.countOf(PATH)).toBe(requests);
  expect(readAlert()).toMatch(message);
  expect(readAlert()).toMatch(/both are charged/);
  pressInAlert('Close');

  readPayment.mockResolvedValue(succeeded);
  store.dispatch(bootstrap());
  await wait(6);
  expect(readAlert()).toMatch(/It was made/);
  expect(store.getState().pendingOperations).toEqual([]);
});

/** The person opens the app anew, and types their PIN. */
function restart() {
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(setPaymentHeader(owe(300) as never));
  store.dispatch(resumedSession());
  store.dispatch(verifiedLockScreenPin());
  return store;
}

test.each([
  ['lost', {status: 500}],
  ['garbled', {text: '{', contentType: 'application/json'}],
])(
  'a payment whose answers were %s is confirmed again, also after a restart',
  async (_, answer) => {
    backEnd.answers['v2/bootstrap'] = {body: {}};
    backEnd.answers[PATH] = answer;
    createDebtor().dispatch(processPayment(payment));
    await wait(20);
    expect(readAlert()).toMatch(UNCLEAR);
    pressInAlert('Close');

    // Nobody can tell, however long it takes.
    const store = restart();
    await wait(10 * 60);
    store.dispatch(bootstrap());
    await wait(1);
    expect(readAlert()).toBe('');
    store.dispatch(processPayment({...payment, idempotencyKey: 'another amount'}));
    await wait(1);
    expect(readAlert()).toMatch(/both are charged/);
    const requests = backEnd.countOf(PATH);
    answerWithNewPayment();
    handleNextAction.mockResolvedValue(succeeded);
    pressInAlert('Confirm again');
    await wait(7);
    expect(readAlert()).toMatch(/It was made.*\$100\.00/);
    expect(backEnd.countOf(PATH)).toBe(requests + 1);
    expect(backEnd.requests.filter(({path}) => path === PATH).at(-1)?.body).toEqual(payment);
  },
);

test('what was first asked for a day ago is not asked for again: it might be charged twice', async () => {
  const store = createDebtor();
  const confirmAgainAfter = async (hours: number) => {
    jest.setSystemTime(Date.now() + hours * 3_600_000);
    backEnd.open();
    backEnd.answers[PATH] = {status: 500};
    pressInAlert('Confirm again');
    await wait(20);
    return backEnd.countOf(PATH);
  };
  backEnd.answers[PATH] = {status: 500};
  store.dispatch(processPayment(payment));
  await wait(20);
  expect(await confirmAgainAfter(20)).toBe(3);
  expect(await confirmAgainAfter(5)).toBe(0);
  expect(readAlert()).toMatch(/\$100\.00.*Check whether/);
});

test('two instalments are as high: a payment for the first is not told as one for the second', async () => {
  const store = createDebtor();
  backEnd.answers[PATH] = {status: 500};
  handleNextAction.mockResolvedValue(madeNow());
  store.dispatch(processPayment(payment));
  await wait(20);
  pressInAlert('Close');
  answerWithNewPayment();
  store.dispatch(processPayment(payment));
  await wait(7);
  expect(readAlert()).toMatch(/It was made.*\$100\.00/);
  pressInAlert('Close');

  store.dispatch(processPayment(payment));
  await wait(7);
  expect(store.getState().repayment.errorMessage.message).toMatch(/not charged again/);
  expect(store.getState().pendingOperations).toEqual([]);
  expect(appNavigator.opened).toEqual([]);

  handleNextAction.mockResolvedValue(madeNow());
  store.dispatch(processPayment(payment));
  await wait(7);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
});

test('what another phone began, and the bank lets through only now, is charged now', async () => {
  const madeBefore = {...requiresAction.paymentIntent, created: String(Date.now() - 3_600_000)};
  readPayment.mockResolvedValueOnce(unread).mockResolvedValue({paymentIntent: madeBefore});
  handleNextAction.mockResolvedValue({paymentIntent: {...madeBefore, status: 'Succeeded'}});
  createDebtor().dispatch(processPayment(payment));
  await wait(9);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
});

test('without the card-payment service, what is owed tells that a card was charged', async () => {
  const isAvailable = jest.replaceProperty(cardPayments, 'isAvailable', false);
  const store = createDebtor();
  handleNextAction.mockResolvedValue(unread);
  readPayment.mockResolvedValue(unread);
  store.dispatch(processPayment(payment));
  await wait(1);
  backEnd.answers[PAYMENT_HEADER] = {body: owe(200)};
  await wait(20);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
  isAvailable.restore();
});

test('a payment that went through while the connection failed ends with its receipt', async () => {
  const store = createDebtor();
  handleNextAction.mockResolvedValue(unread);
  readPayment.mockResolvedValueOnce(unread).mockResolvedValue(succeeded);
  store.dispatch(processPayment(payment));
  await wait(9);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
});

test('whoever restarts on the page of the bank may go on with that payment, and begin no other', async () => {
  handleNextAction.mockReturnValue(new Promise(() => {}));
  createDebtor().dispatch(processPayment(payment));
  await wait(1);
  readPayment.mockResolvedValue(requiresAction);
  const store = restart();
  await wait(1);
  expect(readAlert()).toMatch(WITH_BANK);
  pressInAlert('Close');

  store.dispatch(processPayment({...payment, idempotencyKey: 'another amount'}));
  await wait(1);
  expect(readAlert()).toMatch(/both are charged/);
  pressInAlert('Close');
  await wait(1);
  expect(backEnd.countOf(PATH)).toBe(1);
  // The back end makes the payment of this key only once.
  handleNextAction.mockResolvedValue(succeeded);
  store.dispatch(processPayment(payment));
  await wait(8);
  expect(readAlert()).toMatch(/It was made/);
  expect(store.getState().pendingOperations).toEqual([]);
});

test('the bank is asked even if the first answer with its question was lost', async () => {
  const store = createDebtor();
  backEnd.answers[PATH] = {status: 500};
  handleNextAction.mockResolvedValue(succeeded);
  store.dispatch(processPayment(payment));
  await wait(1);
  answerWithNewPayment();
  await wait(9);
  expect(appNavigator.opened).toEqual(['Home', 'RepaymentConfirmationV2']);
});

test('after a restart the bank is asked once the person has typed the PIN', async () => {
  handleNextAction.mockReturnValue(new Promise(() => {}));
  createDebtor().dispatch(processPayment(payment));
  await wait(1);
  readPayment.mockClear();
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(resumedSession());
  await wait(10);
  expect(readPayment).not.toHaveBeenCalled();

  readPayment.mockResolvedValue(succeeded);
  store.dispatch(verifiedLockScreenPin());
  await wait(6);
  expect(readAlert()).toMatch(/It was made.*\$100\.00/);
  pressInAlert('See receipt');
  expect(appNavigator).toMatchObject({
    screenName: 'RepaymentConfirmationV2',
    params: {amount: '$100.00'},
  });
});
