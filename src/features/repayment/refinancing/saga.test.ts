import type {RefinancingPlan} from '#/api/types/loans';
import {hostToasts} from '#/core/toasts';
import {bootstrap} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {
  fetchConfirmRefinancingLoan,
  fetchFingerPrintConfirmRefinancingLoan,
  fetchPaymentOptions,
  getRefinanceLoanRequest,
  setConfirmRefinanceLoanResponse,
  setCreateRefinanceLoanResponse,
} from './actions';

const OPTIONS = 'refinancing-plan/payment-options/';
const LOAN = 'refinanced-loan';
const ACTIVE_LOANS = 'v2/app/repayment/active-and-authorized-loans';
const confirmed = {amountDisplay: '$1', installmentsDisplay: '1', firstDueDateDisplay: 'May 1'};
const earlierConfirmation = {...confirmed, amountDisplay: '$999'};

const getSent = () => backEnd.requests.find(({path}) => path === LOAN)?.body;

beforeEach(() => {
  jest.useFakeTimers();
  document.body.innerHTML = '';
  appNavigator.open('LoanRefinancingConfimation');
  backEnd.open();
  backEnd.responses[OPTIONS] = {body: {paymentOptions: [{uuid: 'plan'}]}};
});

afterEach(() => jest.useRealTimers());

async function signIn() {
  const store = createSignedInStore();
  store.dispatch(fetchPaymentOptions());
  await wait(1);
  return store;
}

test.each([
  ['is rejected', {status: 400, body: {message: 'You owe more'}}, 'You owe more'],
  ['fails', {status: 500, body: {}}, 'error'],
  ['has an empty response', {}, 'Something'],
])('if the request for a loan %s, an alert shows the error', async (_, response, message) => {
  const store = await signIn();
  backEnd.responses[LOAN] = response;
  store.dispatch(getRefinanceLoanRequest('plan'));
  await wait(100);
  expect(readAlert()).toMatch(message);
  expect(getSent()).toMatchObject({repaymentOptionUuid: 'plan'});
  expect(appNavigator.opened).toEqual([]);
  const {isLoading, refinancingPlanOptionsResponse} = store.getState().loanRefinancing;
  expect(isLoading).toBe(false);
  expect(refinancingPlanOptionsResponse?.paymentOptions).toHaveLength(1);
});

test('if a loan needs a verification code, the screen for the code opens', async () => {
  const store = await signIn();
  const loanRejectionReason = 'TXN_MODEL_BLOCKING_ACTION_REQUIRED';
  backEnd.responses[LOAN] = {status: 403, body: {loanRejectionReason}};
  const blockingAction = {uuid: 'it', action: 'MOBILE_OTP'};
  backEnd.responses['user/transaction-blocking-actions/active'] = {body: blockingAction};
  store.dispatch(getRefinanceLoanRequest('plan'));
  await wait(100);
  expect(appNavigator.opened).toEqual(['TransactionBlockingActionVerificationCodeScreen']);
});

const SUCCESS = ['Home', 'LoanRefinancingSuccess'];

test.each([
  ['with a press', fetchConfirmRefinancingLoan, false, SUCCESS, 0],
  ['by holding the button', fetchFingerPrintConfirmRefinancingLoan, false, [], 0],
  ['with a press and leaving the screen', fetchConfirmRefinancingLoan, true, [], 1],
  [
    'by holding the button and leaving the screen',
    fetchFingerPrintConfirmRefinancingLoan,
    true,
    [],
    1,
  ],
])('confirming a loan %s shows one success message', async (_, confirm, isLeft, routes, toasts) => {
  const showToast = jest.fn();
  hostToasts(showToast);
  const store = await signIn();
  backEnd.responses[LOAN] = {body: confirmed, delayMs: 50};
  store.dispatch(confirm({loanUuid: 'loan'}));
  store.dispatch(confirm({loanUuid: 'loan'}));
  if (isLeft) {
    appNavigator.goTo('Home');
  }
  await wait(100);
  expect(backEnd.countRequestsTo(LOAN)).toBe(1);
  expect(getSent()).toEqual({loanUuid: 'loan'});
  expect(appNavigator.opened).toEqual(routes);
  expect(showToast).toHaveBeenCalledTimes(toasts);
  expect(store.getState().loanRefinancing).toMatchObject({
    isLoading: false,
    refinancingPlanOptionsResponse: null,
    confirmRefinanceLoanResponse: confirmed,
  });
});

test.each([
  ['with a press', fetchConfirmRefinancingLoan],
  ['by holding the button', fetchFingerPrintConfirmRefinancingLoan],
])(
  'if the user confirms a loan %s and the back end rejects it, no success screen opens',
  async (_, confirm) => {
    const store = await signIn();
    store.dispatch(setConfirmRefinanceLoanResponse(earlierConfirmation));
    backEnd.responses[LOAN] = {status: 400, body: {message: 'Not now'}};
    store.dispatch(confirm({loanUuid: 'loan'}));
    await wait(100);
    expect(readAlert()).toMatch('Not now');
    expect(appNavigator.opened).toEqual([]);
    const {isLoading, confirmRefinanceLoanResponse} = store.getState().loanRefinancing;
    expect([isLoading, confirmRefinanceLoanResponse]).toEqual([false, null]);
  },
);

const plan = {totalLoanAmount: '$900'} as RefinancingPlan;

test.each([
  ['on the form', 'LoanRefinancingConfimation', ['Home'], plan, 1],
  ['on an earlier screen', 'LoanRefinancingPaymentOptions', [], null, 2],
])(
  'an unconfirmed loan that has succeeded cannot be confirmed again by a user %s',
  async (...values) => {
    const [, screen, routes, planLeft, timesFetched] = values;
    const store = await signIn();
    store.dispatch(setCreateRefinanceLoanResponse(plan));
    backEnd.responses[ACTIVE_LOANS] = {body: {upcomingLoans: []}};
    backEnd.responses[LOAN] = {status: 503};
    store.dispatch(fetchFingerPrintConfirmRefinancingLoan({loanUuid: 'loan'}));
    await wait(20_000);
    expect(readAlert()).toMatch("don't know yet");

    document.body.innerHTML = '';
    appNavigator.goTo(screen);
    backEnd.responses[ACTIVE_LOANS] = {body: {upcomingLoans: [{loanUuid: 'loan'}]}};
    backEnd.responses['v2/bootstrap'] = {body: {}};
    store.dispatch(bootstrap());
    await wait(1000);
    expect(readAlert()).toMatch(/It was made.*\$900/);
    expect(appNavigator.opened).toEqual(routes);
    expect(backEnd.countRequestsTo(OPTIONS)).toBe(timesFetched);
    expect(store.getState().loanRefinancing.createRefinanceLoanResponse).toEqual(planLeft);
  },
);
