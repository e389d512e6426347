import {navigationRef} from '#/core/navigation';
import {processPayment} from '#/credit/actions';
import {cardPayments} from '#/platform/cardPayments';
import {logOutRequestCompleted, resumedSession, setCredentials} from '#/session/auth/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore, createStore} from '#/testing/store';
import {generateUUID} from './idempotencyKey';
import {unfinishedPayment} from './unfinishedPayment';

const PATH = 'cards/make-payment';
const payment = {cardUuid: 'card', idempotencyKey: generateUUID('100', 'card')};
const handleNextAction = jest.spyOn(cardPayments, 'handleNextAction');
const readPayment = jest.spyOn(cardPayments, 'readPayment');
const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();

const succeeded = {paymentIntent: {status: 'Succeeded', clientSecret: 'secret'}} as const;
const requiresAction = {paymentIntent: {status: 'RequiresAction', clientSecret: 'next'}} as const;
const withStatus = (status: 'Processing' | 'RequiresCapture') =>
  ({paymentIntent: {status, clientSecret: 'secret'}}) as const;
const declined = (declineCode?: string) =>
  ({error: {code: 'Failed', message: 'Declined', declineCode}}) as const;
const closed = {error: {code: 'Canceled', message: 'The payment has been canceled'}} as const;
const unread = {error: {code: 'Unknown', message: 'Failed to fetch'}} as const;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest
    .spyOn(navigationRef, 'getCurrentRoute')
    .mockReturnValue({key: 'pay', name: 'MakePaymentSingleOption'});
  navigationRef.current = {} as never;
  localStorage.clear();
  navigate.mockClear();
  handleNextAction.mockReset();
  readPayment.mockReset();
  document.body.replaceChildren();
  backEnd.open();
  backEnd.answers[PATH] = {body: {paymentIntentClientSecret: 'secret'}};
});

afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const openedRoutes = () => navigate.mock.calls.map(([name]) => name as unknown as string);

test('the key of a payment follows from what is paid and with which card', () => {
  expect(generateUUID('abc')).toBe('0001-7862-0000-0000-000000000000');
  expect(generateUUID('a', 'bc')).toBe(generateUUID('abc'));
  expect(generateUUID('')).toBe('0000-0000-0000-0000-000000000000');
});

test('a payment is made once, however often it is asked for, and ends with its receipt', async () => {
  const store = createSignedInStore();
  handleNextAction.mockResolvedValueOnce(requiresAction).mockResolvedValueOnce(succeeded);
  store.dispatch(processPayment(payment));
  store.dispatch(processPayment(payment));
  await wait(5.5);
  expect(backEnd.countOf(PATH)).toBe(1);
  expect(handleNextAction.mock.calls).toEqual([['secret'], ['next']]);
  // The refresh has ended by now, and the button must still wait.
  expect(store.getState().repayment.isAwaitingNetworkRequest).toBe(true);
  expect(openedRoutes()).toEqual([]);
  await wait(1);
  expect(openedRoutes()).toEqual(['Home', 'RepaymentConfirmationV2']);
  expect(store.getState().repayment).toMatchObject({
    isAwaitingNetworkRequest: false,
    threeDSecureDetails: null,
  });
  expect(await unfinishedPayment.read()).toBeUndefined();
});

/** An unclear outcome is shown in an alert, a failure on the screen. */
const readDoubt = () => document.querySelector('dialog')?.textContent ?? '';

test.each([
  [declined('insufficient_funds'), 1, /small charge to verify/],
  [declined('expired_card'), 1, /bank declined/],
  [declined(), 1, /different card/],
  [closed, 1, /not charged/],
  [withStatus('RequiresCapture'), 1, /different card/],
  [requiresAction, 3, /different card/],
])('%j is shown, and not as a success', async (result, times, message) => {
  const store = createSignedInStore();
  handleNextAction.mockResolvedValue(result);
  readPayment.mockResolvedValue(result);
  store.dispatch(processPayment(payment));
  await wait(10);
  const {errorMessage, isAwaitingNetworkRequest, threeDSecureDetails} = store.getState().repayment;
  expect(handleNextAction).toHaveBeenCalledTimes(times);
  expect(errorMessage.message).toMatch(message);
  expect(readDoubt()).toBe('');
  expect([isAwaitingNetworkRequest, threeDSecureDetails]).toEqual([false, null]);
  expect(openedRoutes()).toEqual([]);
});

test.each([
  ['still with the bank', {}, withStatus('Processing'), /still processing/],
  ['out of reach', {}, unread, /don't know/],
  ['asked for in vain', {status: 500}, succeeded, /don't know/],
  ['answered unreadably', {text: '{', contentType: 'application/json'}, succeeded, /don't know/],
])('a payment that is %s is not reported as failed', async (_, answer, result, message) => {
  const store = createSignedInStore();
  backEnd.answers[PATH] = {...backEnd.answers[PATH], ...answer};
  handleNextAction.mockResolvedValue(result);
  readPayment.mockResolvedValue(result);
  store.dispatch(processPayment(payment));
  await wait(10);
  expect(readDoubt()).toMatch(message);
  // The list of payments shows whether it was made.
  expect(openedRoutes()).toEqual(['Repayment']);
  expect(backEnd.countOf('v2/app/repayment/past-payments')).toBe(1);
});

test('a payment that went through while the connection failed ends with its receipt', async () => {
  const store = createSignedInStore();
  handleNextAction.mockResolvedValue(unread);
  readPayment.mockResolvedValueOnce(unread).mockResolvedValue(succeeded);
  store.dispatch(processPayment(payment));
  await wait(9);
  expect(openedRoutes()).toEqual(['Home', 'RepaymentConfirmationV2']);
});

test('the outcome of a payment that outlived the app is told after the PIN, to its owner alone', async () => {
  await unfinishedPayment.remember({
    clientSecret: 'secret',
    paymentDetails: {method: 'Visa - *4242'},
  });
  readPayment.mockResolvedValue(succeeded);
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(resumedSession());
  await wait(10);
  expect(openedRoutes()).toEqual([]);
  store.dispatch(verifiedLockScreenPin());
  await wait(7);
  expect(openedRoutes()).toEqual(['Home', 'RepaymentConfirmationV2']);

  await unfinishedPayment.remember({clientSecret: 'a', paymentDetails: {}});
  store.dispatch(logOutRequestCompleted());
  await wait(0);
  expect(await unfinishedPayment.read()).toBeUndefined();
});

test('a payment whose answer came after the app was closed is not reported as failed', async () => {
  backEnd.answers[PATH] = {...backEnd.answers[PATH], delayMs: 50_000};
  createSignedInStore().dispatch(processPayment(payment));
  await wait(1);
  const storeOfNextStart = createSignedInStore();
  storeOfNextStart.dispatch(resumedSession());
  await wait(2);
  expect(readDoubt()).toMatch(/don't know/);
  expect(openedRoutes()).toEqual(['Repayment']);
  expect(await unfinishedPayment.read()).toBeUndefined();
});
