import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import {restartedAfterCrash} from '#/core/restartedAfterCrash';
import {hostToasts} from '#/core/toasts';
import {setSelectedDebitCard} from '#/credit/actions';
import * as actions from '#/features/repayment/direct-loan/actions';
import {logOutRequestCompleted, resumedSession, setCredentials} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore, createStore} from '#/testing/store';
import {wait} from '#/testing/wait';

const LOAN_PATH = 'direct-loan';
const ACTIVE_LOANS_PATH = 'v2/app/repayment/active-and-authorized-loans';
const MINUTE_MS = 60_000;

const unsignedLoan = {loanUuid: 'loan', breakdown: [], schedule: [], notes: []} as LoanInfo;
const plan = {uuid: 'plan', installments: 4} as PaymentOption;
const offer: actions.CashOffer = {
  amount: {amount: {amountE5: 1, currencyCode: 'MXN'}, display: {displayValue: '$500.00'}},
  repaymentOptions: [plan],
};

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  document.body.replaceChildren();
  appNavigator.open('StartDirectLoan');
  backEnd.open();
  backEnd.responses['device/state'] = {};
  backEnd.responses['v2/bootstrap'] = {body: {}};
  backEnd.responses[ACTIVE_LOANS_PATH] = {body: {upcomingLoans: []}};
});

afterEach(() => jest.useRealTimers());

const getOfferRequests = () =>
  backEnd.requests.filter(({method, path}) => path === LOAN_PATH && method === 'POST');

async function closeAlert() {
  pressInAlert('Close');
  await wait();
}

const createDetails = (loanStatus: string) => ({
  body: {
    overview: {title: 'Cash loan', amount: {value: {displayValue: '$500.00'}}, loanStatus},
    paymentSchedule: {payments: []},
  },
});

function makeLoanActive() {
  backEnd.responses['loan/details/loan/v2'] = createDetails('ACTIVE');
  backEnd.responses[ACTIVE_LOANS_PATH] = {body: {upcomingLoans: [{loanUuid: 'loan'}]}};
}

async function requestOffer(store: ReturnType<typeof createStore>) {
  store.dispatch(actions.setLoanOptions({availableAmounts: [offer]}));
  store.dispatch(actions.setLoanAmount(offer));
  store.dispatch(actions.setRecipient('646180155123400101'));
  backEnd.responses[LOAN_PATH] = {body: {loanInfo: unsignedLoan}};
  store.dispatch(actions.getCreateLoanResponse());
  await wait();
}

/** Signs a loan, but the response is lost. */
async function signAndLoseResponse() {
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN_PATH] = {status: 500, body: {}};
  store.dispatch(actions.getConfirmLoanResponse(false));
  return store;
}

test('if the response to a signed loan is lost, the app finds the loan and opens it', async () => {
  const store = await signAndLoseResponse();
  await wait(500);
  makeLoanActive();
  await wait(3000);
  expect(store.getState().pendingOperations).toEqual([]);
  expect(appNavigator.opened).toEqual(['Home', 'LoanDetails']);
  expect(readAlert()).toBe('');
});

test('while a loan is unconfirmed, the user cannot request another loan', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet.*Direct loan to CLABE \*0101, \$500\.00/);
  await closeAlert();

  await requestOffer(store);
  expect(getOfferRequests()).toHaveLength(1);
  expect(readAlert()).toMatch(/don't know yet/);
  await closeAlert();

  makeLoanActive();
  store.dispatch(bootstrap());
  await wait(1000);
  expect(readAlert()).toMatch(/It was made.*\$500\.00/);
  // The form for the loan was closed, so that the user can't sign the loan again.
  expect(appNavigator.opened).toEqual(['Home']);
  await closeAlert();
  await requestOffer(store);
  expect(getOfferRequests()).toHaveLength(2);
});

test('an unconfirmed loan still blocks another one after a crash, but not for the next user', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  await closeAlert();
  store.dispatch(restartedAfterCrash());
  await wait();
  await requestOffer(store);
  expect(getOfferRequests()).toHaveLength(1);
  await closeAlert();

  store.dispatch(logOutRequestCompleted());
  await wait();
  store.dispatch(setCredentials({accessToken: 'next user', authAction: 'API'}));
  store.dispatch(verifiedLockScreenPin());
  await requestOffer(store);
  expect(getOfferRequests()).toHaveLength(2);
});

test('the result of a pending loan is shown after another alert was closed', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  makeLoanActive();
  store.dispatch(bootstrap());
  await wait(1000);
  expect(store.getState().pendingOperations).toHaveLength(1);
  await closeAlert();
  await wait(1000);
  expect(readAlert()).toMatch(/It was made/);
});

test.each([
  ['back end does not know the loan', {status: 404, body: {}}, /It wasn't made/],
  ['back end rejects its uuid', {status: 400, body: {}}, /It wasn't made/],
  [
    'loan has an unknown status',
    createDetails('En revisión'),
    /don't know yet.*Check whether.*See my payments/,
  ],
])(
  'if the %s after three minutes, the user sees that even after a restart, and can request another loan',
  async (_, details, message) => {
    const store = await signAndLoseResponse();
    backEnd.responses['loan/details/loan/v2'] = details;
    await wait(7000);
    await closeAlert();
    await wait(3 * MINUTE_MS);
    store.dispatch(bootstrap());
    await wait();
    expect(readAlert()).toMatch(message);
    const restarted = await restart();
    expect(readAlert()).toMatch(message);
    await closeAlert();
    await requestOffer(restarted);
    expect(getOfferRequests()).toHaveLength(2);
  },
);

test('a rejected retry opens the loan if the first attempt has succeeded', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  await closeAlert();
  makeLoanActive();
  backEnd.responses[LOAN_PATH] = {status: 400, body: {message: 'Ya no'}};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait();
  expect(store.getState().directLoan.errorMessage).toBe('');
  expect(appNavigator.opened).toEqual(['Home', 'LoanDetails']);
});

test('a rejected retry does not hide that the first attempt may have succeeded', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  await closeAlert();
  backEnd.responses[ACTIVE_LOANS_PATH] = {status: 500};
  backEnd.responses[LOAN_PATH] = {status: 400, body: {message: 'Ya no'}};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet/);
  expect(store.getState().directLoan.errorMessage).toBe('Ya no');
});

test("changing the phone's clock does not expire a pending loan", async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  await closeAlert();
  jest.setSystemTime(Date.now() + 60 * MINUTE_MS);
  store.dispatch(bootstrap());
  await wait(1000);
  expect(readAlert()).toBe('');
  expect(store.getState().pendingOperations).toHaveLength(1);
});

test('an unconfirmed loan is sent again only by the form that shows it', async () => {
  const store = createSignedInStore();
  await requestOffer(store);
  store.dispatch(setSelectedDebitCard({uuid: 'visa', brand: 'Visa', lastFourDigits: '4242'}));
  backEnd.responses[LOAN_PATH] = {status: 503, text: '<h1>Try later</h1>'};
  store.dispatch(actions.getConfirmLoanResponse(true));
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet.*\$500\.00.*only once\.CloseSee my payments$/);
  await closeAlert();
  store.dispatch(actions.getConfirmLoanResponse(true));
  await wait(7000);
  expect(backEnd.requests.filter(({path}) => path === LOAN_PATH).slice(1)).toMatchObject([
    {method: 'PUT', body: {loanUuid: 'loan', cardUuid: 'visa'}},
    {method: 'PUT', body: {loanUuid: 'loan', cardUuid: 'visa'}},
  ]);
  await closeAlert();

  // After a change of the form, the user has to wait for the outcome.
  const requestCount = backEnd.countRequestsTo(LOAN_PATH);
  store.dispatch(setSelectedDebitCard({uuid: 'other', brand: 'Visa', lastFourDigits: '1881'}));
  store.dispatch(actions.getConfirmLoanResponse(true));
  await wait();
  expect(readAlert()).toMatch(/don't try again/);
  await closeAlert();
  store.dispatch(actions.setRecipient('012180015123400105'));
  store.dispatch(actions.getCreateLoanResponse());
  await wait();
  expect(readAlert()).toMatch(/don't know yet.*\$500\.00.*don't try again.*CloseSee my payments$/);
  await closeAlert();
  expect(backEnd.countRequestsTo(LOAN_PATH)).toBe(requestCount);
});

test('a loan stays pending if the check of its status gets a 429', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  await closeAlert();
  backEnd.responses['loan/details/loan/v2'] = {status: 429, body: {}};
  await wait(3 * MINUTE_MS);
  store.dispatch(bootstrap());
  await wait();
  expect(readAlert()).toBe('');
  expect(store.getState().pendingOperations).toHaveLength(1);
});

test('a loan succeeds even if signing it takes 40 seconds', async () => {
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN_PATH] = {body: {isFirstLoan: false}, delayMs: 40_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(41_000);
  expect(appNavigator.opened).toContain('SuccessDirectLoan');
  expect(backEnd.countRequestsTo(LOAN_PATH)).toBe(2);
});

test('if the user requests another loan while one is being signed, a toast appears', async () => {
  const toasts: string[] = [];
  const stop = hostToasts(({title}) => toasts.push(title));
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN_PATH] = {body: {isFirstLoan: false}, delayMs: 10_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  appNavigator.goTo('Home');
  await requestOffer(store);
  expect(getOfferRequests()).toHaveLength(1);
  await wait(10_000);
  stop();
  expect(readAlert()).toBe('');
  expect(toasts).toEqual(["We don't know yet whether it was made", 'Your loan is on its way!']);
});

test('a loan whose success was shown does not become unconfirmed if its response is lost', async () => {
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN_PATH] = {delayMs: 70_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  makeLoanActive();
  await requestOffer(store);
  expect(readAlert()).toMatch(/It was made/);
  await closeAlert();
  backEnd.responses[ACTIVE_LOANS_PATH] = {status: 500};
  await wait(90_000);
  expect([store.getState().pendingOperations, readAlert()]).toEqual([[], '']);
});

test('after a restart, the result of a pending loan is shown only to the same user', async () => {
  await signAndLoseResponse();
  await wait();
  makeLoanActive();

  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(resumedSession());
  await wait();
  expect(readAlert()).toBe('');
  store.dispatch(verifiedLockScreenPin());
  await wait();
  expect(readAlert()).toMatch(/It was made.*\$500\.00/);

  await signAndLoseResponse();
  await wait();
  store.dispatch(logOutRequestCompleted());
  await wait();
  const next = createStore();
  next.dispatch(resumedSession());
  await wait();
  expect(next.getState().pendingOperations).toEqual([]);
});

/** Restarts the app after it was closed with an open alert. */
async function restart() {
  document.body.replaceChildren();
  const store = createSignedInStore();
  store.dispatch(resumedSession());
  store.dispatch(bootstrap());
  await wait();
  return store;
}

test('an alert about a loan appears again after a restart, until the user has closed it', async () => {
  await signAndLoseResponse();
  await wait(7000);
  const restarted = await restart();
  expect(readAlert()).toMatch(/don't know yet/);
  await closeAlert();

  makeLoanActive();
  restarted.dispatch(bootstrap());
  await wait(1000);
  expect(readAlert()).toMatch(/It was made/);
  backEnd.responses[ACTIVE_LOANS_PATH] = {status: 500};
  await restart();
  expect(readAlert()).toMatch(/It was made/);
  await closeAlert();
  await restart();
  expect(readAlert()).toBe('');
});
