import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import {hostToasts} from '#/core/toasts';
import * as actions from '#/features/repayment/direct-loan/actions';
import {
  loggedIn,
  logOutRequestCompleted,
  resumedSession,
  setCredentials,
} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {verifiedLockScreenPin} from '#/session/pin-lock/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore, createStore} from '#/testing/store';

const LOAN = 'direct-loan';
const ACTIVE_LOANS = 'v2/app/repayment/active-and-authorized-loans';
const CODE_REQUIRED = 'TXN_MODEL_BLOCKING_ACTION_REQUIRED';
const MINUTE_MS = 60_000;

const draft = {loanUuid: 'loan', breakdown: [], schedule: [], notes: []} as LoanInfo;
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
  backEnd.responses[ACTIVE_LOANS] = {body: {upcomingLoans: []}};
});

afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
const getOfferRequests = () =>
  backEnd.requests.filter(({method, path}) => path === LOAN && method === 'POST');

function closeAlert() {
  document.querySelector('dialog')?.remove();
}

function makeLoanActive() {
  backEnd.responses['loan/details/loan/v2'] = {
    body: {
      overview: {
        title: 'Cash loan',
        amount: {value: {displayValue: '$500.00'}},
        loanStatus: 'ACTIVE',
      },
      paymentSchedule: {payments: []},
    },
  };
  backEnd.responses[ACTIVE_LOANS] = {body: {upcomingLoans: [{loanUuid: 'loan'}]}};
}

async function requestOffer(store: ReturnType<typeof createStore>) {
  store.dispatch(actions.setLoanOptions({availableAmounts: [offer]}));
  store.dispatch(actions.setLoanAmount(offer));
  backEnd.responses[LOAN] = {body: {loanInfo: draft}};
  store.dispatch(actions.getCreateLoanResponse());
  await wait(50);
}

/** Signs a loan, but the response is lost. */
async function signAndLoseResponse() {
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN] = {status: 500, body: {}};
  store.dispatch(actions.getConfirmLoanResponse(false));
  return store;
}

test('a loan whose response was lost is found and opened', async () => {
  const store = await signAndLoseResponse();
  await wait(500);
  makeLoanActive();
  await wait(3000);
  expect(store.getState().pendingOperations).toEqual([]);
  expect(appNavigator.opened).toEqual(['Home', 'LoanDetails']);
  expect(readAlert()).toBe('');
});

test('an unconfirmed loan blocks a second one until its success was shown', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet.*Direct loan, \$500\.00/);
  closeAlert();

  await requestOffer(store);
  expect(getOfferRequests()).toHaveLength(1);
  expect(readAlert()).toMatch(/don't know yet/);
  closeAlert();

  makeLoanActive();
  store.dispatch(bootstrap());
  await wait(1000);
  expect(readAlert()).toMatch(/It was made.*\$500\.00/);
  // The loan form was closed, so that it can't be signed again.
  expect(appNavigator.opened).toEqual(['Home']);
  await requestOffer(store);
  expect(getOfferRequests()).toHaveLength(2);
});

test('a loan stays pending until the open alert is closed and the result shown', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  makeLoanActive();
  store.dispatch(bootstrap());
  await wait(1000);
  expect(store.getState().pendingOperations).toHaveLength(1);
  closeAlert();
  await wait(1000);
  expect(readAlert()).toMatch(/It was made/);
  expect(store.getState().pendingOperations).toEqual([]);
});

test.each([404, 400])(
  'a loan that the back end still does not know after three minutes has failed: %s',
  async status => {
    const store = await signAndLoseResponse();
    backEnd.responses['loan/details/loan/v2'] = {status, body: {}};
    await wait(7000);
    closeAlert();
    await wait(3 * MINUTE_MS);
    store.dispatch(bootstrap());
    await wait(50);
    expect(readAlert()).toMatch(/It wasn't made/);
    await requestOffer(store);
    expect(getOfferRequests()).toHaveLength(2);
  },
);

test('a rejected retry opens the loan if the first attempt has succeeded', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  closeAlert();
  makeLoanActive();
  backEnd.responses[LOAN] = {status: 400, body: {message: 'Ya no'}};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(50);
  expect(store.getState().directLoan.errorMessage).toBe('');
  expect(appNavigator.opened).toEqual(['Home', 'LoanDetails']);
});

test("changing the phone's clock does not expire a pending loan", async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  closeAlert();
  jest.setSystemTime(Date.now() + 60 * MINUTE_MS);
  store.dispatch(bootstrap());
  await wait(1000);
  expect(readAlert()).toBe('');
  expect(store.getState().pendingOperations).toHaveLength(1);
});

test('a pending loan that did not fit into the storage is saved later', async () => {
  const setItem = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('Full');
  });
  const store = await signAndLoseResponse();
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet/);
  closeAlert();
  setItem.mockRestore();
  expect(JSON.stringify(localStorage)).not.toContain('Direct loan');
  store.dispatch(bootstrap());
  await wait(50);
  expect(JSON.stringify(localStorage)).toContain('Direct loan');
});

/** Logs in after a restart of the app. Data of earlier users may be left on the phone. */
async function logIn(uuid: string) {
  backEnd.responses['v2/bootstrap'] = {body: {user: {uuid}}};
  const store = createSignedInStore();
  store.dispatch(loggedIn());
  await wait(50);
  return store;
}

async function logOut(store: ReturnType<typeof createStore>) {
  store.dispatch(logOutRequestCompleted());
  await wait(50);
  closeAlert();
}

test('an unconfirmed loan survives a logout without its texts, for the same user only', async () => {
  const ana = await logIn('ana');
  await requestOffer(ana);
  backEnd.responses[LOAN] = {delayMs: 30_000};
  ana.dispatch(actions.getConfirmLoanResponse(false));
  await wait(50);
  await logOut(ana);
  expect(JSON.stringify(localStorage)).toContain('ana');
  expect(JSON.stringify(localStorage)).not.toMatch(/Direct loan|\$|cash/);

  const iker = await logIn('iker');
  expect([iker.getState().pendingOperations, readAlert()]).toEqual([[], '']);
  await logOut(iker);

  const anaAgain = await logIn('ana');
  expect(readAlert()).toMatch(/don't know yet.*Your loan/);
  closeAlert();
  await requestOffer(anaAgain);
  expect(getOfferRequests()).toHaveLength(1);
  closeAlert();

  makeLoanActive();
  await logOut(anaAgain);
  await logIn('ana');
  expect(readAlert()).toMatch(/It was made.*Cash loan, \$500\.00/);
  expect(JSON.stringify(localStorage)).not.toContain('ana');
});

test("a loan offer waits for the user's uuid only if the phone has saved operations", async () => {
  const logInWithoutUuid = () => {
    backEnd.responses['v2/bootstrap'] = {status: 500};
    const store = createSignedInStore();
    store.dispatch(loggedIn());
    return store;
  };
  const first = logInWithoutUuid();
  await wait(50);
  await requestOffer(first);
  expect(getOfferRequests()).toHaveLength(1);
  await logOut(first);

  const ana = await logIn('ana');
  await requestOffer(ana);
  backEnd.responses[LOAN] = {delayMs: 30_000};
  ana.dispatch(actions.getConfirmLoanResponse(false));
  await wait(50);
  await logOut(ana);

  const unknown = logInWithoutUuid();
  await wait(50);
  await requestOffer(unknown);
  expect(getOfferRequests()).toHaveLength(2);
  expect(unknown.getState().directLoan.errorMessage).toMatch(/trouble connecting/);
  // The next attempt fetches the bootstrap payload first, because that contains the user's uuid.
  backEnd.responses['v2/bootstrap'] = {body: {user: {uuid: 'iker'}}};
  await requestOffer(unknown);
  expect(getOfferRequests()).toHaveLength(3);
  await logOut(unknown);
});

test('after a 503 from a gateway, a loan is unconfirmed and can be retried', async () => {
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN] = {status: 503, text: '<h1>Try later</h1>'};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet.*\$500\.00.*only once/);
  closeAlert();

  // Instead of a new offer, the user sees that the first loan is unconfirmed.
  await requestOffer(store);
  expect(getOfferRequests()).toHaveLength(1);
  expect(readAlert()).toMatch(/don't know yet.*\$500\.00.*only once/);
  backEnd.responses[LOAN] = {body: {}, delayMs: 1000};
  const requestCount = backEnd.countRequestsTo(LOAN);
  pressInAlert('Confirm again');
  await wait(50);
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  expect(backEnd.countRequestsTo(LOAN)).toBe(requestCount + 1);
  expect(backEnd.requests.filter(({path}) => path === LOAN).at(-1)).toMatchObject({
    method: 'PUT',
    body: {loanUuid: 'loan'},
  });
  expect(readAlert()).toMatch(/It was made/);
});

test('an error of a retry names the loan', async () => {
  await signAndLoseResponse();
  await wait(7000);
  backEnd.responses[LOAN] = {status: 403, body: {loanRejectionReason: CODE_REQUIRED}};
  pressInAlert('Confirm again');
  await wait(7000);
  expect(readAlert()).toMatch(/^Direct loan, \$500\.00.*a step is missing/);
});

test('a 429 while checking a loan leaves its outcome unknown', async () => {
  const store = await signAndLoseResponse();
  await wait(7000);
  closeAlert();
  backEnd.responses['loan/details/loan/v2'] = {status: 429, body: {}};
  await wait(3 * MINUTE_MS);
  store.dispatch(bootstrap());
  await wait(50);
  expect(readAlert()).toBe('');
  expect(store.getState().pendingOperations).toHaveLength(1);
});

test('a slow loan shows a toast within 20 seconds, and its late response still counts', async () => {
  const toasts: string[] = [];
  const stop = hostToasts(({title}) => toasts.push(title));
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN] = {body: {isFirstLoan: false}, delayMs: 40_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(20_000);
  expect(toasts).toEqual(['This is taking longer than usual']);
  await wait(21_000);
  stop();
  expect(appNavigator.opened).toContain('SuccessDirectLoan');
  expect(backEnd.countRequestsTo(LOAN)).toBe(2);
});

test('a second request while the first is in flight shows a toast, not an alert', async () => {
  const toasts: string[] = [];
  const stop = hostToasts(({title}) => toasts.push(title));
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN] = {body: {isFirstLoan: false}, delayMs: 10_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  appNavigator.goTo('Home');
  await requestOffer(store);
  expect(getOfferRequests()).toHaveLength(1);
  await wait(10_000);
  stop();
  expect(readAlert()).toBe('');
  expect(toasts).toEqual(['This is taking longer than usual', 'Your loan is on its way!']);
});

test('a slow loan shows no toast on another screen', async () => {
  const showToast = jest.fn();
  const stop = hostToasts(showToast);
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN] = {body: {isFirstLoan: false}, delayMs: 40_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  appNavigator.goTo('BillPayment');
  await wait(20_000);
  stop();
  expect(showToast).not.toHaveBeenCalled();
});

test('a slow loan shows no toast after its success was shown', async () => {
  const showToast = jest.fn();
  const stop = hostToasts(showToast);
  const store = createSignedInStore();
  await requestOffer(store);
  backEnd.responses[LOAN] = {body: {isFirstLoan: false}, delayMs: 40_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  makeLoanActive();
  await requestOffer(store);
  expect(readAlert()).toMatch(/It was made/);
  await wait(40_000);
  stop();
  expect(showToast).not.toHaveBeenCalled();
});

test('after a restart, the result of a pending loan is shown, but not to the next user', async () => {
  await signAndLoseResponse();
  await wait(10);
  makeLoanActive();

  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(resumedSession());
  await wait(50);
  expect(readAlert()).toBe('');
  store.dispatch(verifiedLockScreenPin());
  await wait(50);
  expect(readAlert()).toMatch(/It was made.*\$500\.00/);

  await signAndLoseResponse();
  await wait(10);
  store.dispatch(logOutRequestCompleted());
  await wait(10);
  const next = createStore();
  next.dispatch(resumedSession());
  await wait(50);
  expect(next.getState().pendingOperations).toEqual([]);
});
