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
  backEnd.answers['device/state'] = {};
  backEnd.answers['v2/bootstrap'] = {body: {}};
  backEnd.answers[ACTIVE_LOANS] = {body: {upcomingLoans: []}};
});

afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
const drawnUp = () =>
  backEnd.requests.filter(({method, path}) => path === LOAN && method === 'POST');

function closeAlert() {
  document.querySelector('dialog')?.remove();
}

function letItBeMade() {
  backEnd.answers['loan/details/loan/v2'] = {
    body: {
      overview: {
        title: 'Cash loan',
        amount: {value: {displayValue: '$500.00'}},
        loanStatus: 'ACTIVE',
      },
      paymentSchedule: {payments: []},
    },
  };
  backEnd.answers[ACTIVE_LOANS] = {body: {upcomingLoans: [{loanUuid: 'loan'}]}};
}

async function drawUp(store: ReturnType<typeof createStore>) {
  store.dispatch(actions.setLoanOptions({availableAmounts: [offer]}));
  store.dispatch(actions.setLoanAmount(offer));
  backEnd.answers[LOAN] = {body: {loanInfo: draft}};
  store.dispatch(actions.getCreateLoanResponse());
  await wait(50);
}

/** Somebody who confirms a loan, and hears nothing of it. */
async function loseAnswer() {
  const store = createSignedInStore();
  await drawUp(store);
  backEnd.answers[LOAN] = {status: 500, body: {}};
  store.dispatch(actions.getConfirmLoanResponse(false));
  return store;
}

test('a loan whose answer was lost is found, and shown', async () => {
  const store = await loseAnswer();
  await wait(500);
  letItBeMade();
  await wait(3000);
  expect(store.getState().pendingOperations).toEqual([]);
  expect(appNavigator.opened).toEqual(['Home', 'LoanDetails']);
  expect(readAlert()).toBe('');
});

test('while nobody can tell, no second one is drawn up; then the person hears of the first', async () => {
  const store = await loseAnswer();
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet.*Direct loan, \$500\.00/);
  closeAlert();

  await drawUp(store);
  expect(drawnUp()).toHaveLength(1);
  expect(readAlert()).toMatch(/don't know yet/);
  closeAlert();

  letItBeMade();
  store.dispatch(bootstrap());
  await wait(1000);
  expect(readAlert()).toMatch(/It was made.*\$500\.00/);
  // Its form could be signed again.
  expect(appNavigator.opened).toEqual(['Home']);
  await drawUp(store);
  expect(drawnUp()).toHaveLength(2);
});

test('news is told once the alert before it is read, and stays in the record until then', async () => {
  const store = await loseAnswer();
  await wait(7000);
  letItBeMade();
  store.dispatch(bootstrap());
  await wait(1000);
  expect(store.getState().pendingOperations).toHaveLength(1);
  closeAlert();
  await wait(1000);
  expect(readAlert()).toMatch(/It was made/);
  expect(store.getState().pendingOperations).toEqual([]);
});

test.each([404, 400])(
  'what never arrived is told as such, and can be asked for again: %s',
  async status => {
    const store = await loseAnswer();
    backEnd.answers['loan/details/loan/v2'] = {status, body: {}};
    await wait(7000);
    closeAlert();
    await wait(3 * MINUTE_MS);
    store.dispatch(bootstrap());
    await wait(50);
    expect(readAlert()).toMatch(/It wasn't made/);
    await drawUp(store);
    expect(drawnUp()).toHaveLength(2);
  },
);

test('a refusal is told as one, unless the loan was made by the first try', async () => {
  const store = await loseAnswer();
  await wait(7000);
  closeAlert();
  letItBeMade();
  backEnd.answers[LOAN] = {status: 400, body: {message: 'Ya no'}};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(50);
  expect(store.getState().directLoan.errorMessage).toBe('');
  expect(appNavigator.opened).toEqual(['Home', 'LoanDetails']);
});

test('a clock that is set forward makes nothing late', async () => {
  const store = await loseAnswer();
  await wait(7000);
  closeAlert();
  jest.setSystemTime(Date.now() + 60 * MINUTE_MS);
  store.dispatch(bootstrap());
  await wait(1000);
  expect(readAlert()).toBe('');
  expect(store.getState().pendingOperations).toHaveLength(1);
});

test('what a full storage did not take is written down as soon as it does', async () => {
  const setItem = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('Full');
  });
  const store = await loseAnswer();
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet/);
  closeAlert();
  setItem.mockRestore();
  expect(JSON.stringify(localStorage)).not.toContain('Direct loan');
  store.dispatch(bootstrap());
  await wait(50);
  expect(JSON.stringify(localStorage)).toContain('Direct loan');
});

/** Somebody who signs in on the phone that a test has used before. */
async function signIn(uuid: string) {
  backEnd.answers['v2/bootstrap'] = {body: {user: {uuid}}};
  const store = createSignedInStore();
  store.dispatch(loggedIn());
  await wait(50);
  return store;
}

async function signOut(store: ReturnType<typeof createStore>) {
  store.dispatch(logOutRequestCompleted());
  await wait(50);
  closeAlert();
}

test('what is in doubt outlives a logout without a word, for the same person alone', async () => {
  const ana = await signIn('ana');
  await drawUp(ana);
  backEnd.answers[LOAN] = {delayMs: 30_000};
  ana.dispatch(actions.getConfirmLoanResponse(false));
  await wait(50);
  await signOut(ana);
  expect(JSON.stringify(localStorage)).toContain('ana');
  expect(JSON.stringify(localStorage)).not.toMatch(/Direct loan|\$|cash/);

  const iker = await signIn('iker');
  expect([iker.getState().pendingOperations, readAlert()]).toEqual([[], '']);
  await signOut(iker);

  const anaAgain = await signIn('ana');
  expect(readAlert()).toMatch(/don't know yet.*Your loan/);
  closeAlert();
  await drawUp(anaAgain);
  expect(drawnUp()).toHaveLength(1);
  closeAlert();

  letItBeMade();
  await signOut(anaAgain);
  await signIn('ana');
  expect(readAlert()).toMatch(/It was made.*Cash loan, \$500\.00/);
  expect(JSON.stringify(localStorage)).not.toContain('ana');
});

test('only where something was left behind, nothing is drawn up before it is known for whom', async () => {
  const signInUnknown = () => {
    backEnd.answers['v2/bootstrap'] = {status: 500};
    const store = createSignedInStore();
    store.dispatch(loggedIn());
    return store;
  };
  const first = signInUnknown();
  await wait(50);
  await drawUp(first);
  expect(drawnUp()).toHaveLength(1);
  await signOut(first);

  const ana = await signIn('ana');
  await drawUp(ana);
  backEnd.answers[LOAN] = {delayMs: 30_000};
  ana.dispatch(actions.getConfirmLoanResponse(false));
  await wait(50);
  await signOut(ana);

  const unknown = signInUnknown();
  await wait(50);
  await drawUp(unknown);
  expect(drawnUp()).toHaveLength(2);
  expect(unknown.getState().directLoan.errorMessage).toMatch(/trouble connecting/);
  // Trying again asks who it is.
  backEnd.answers['v2/bootstrap'] = {body: {user: {uuid: 'iker'}}};
  await drawUp(unknown);
  expect(drawnUp()).toHaveLength(3);
  await signOut(unknown);
});

test('a loan that a gateway has turned away is in doubt, and can be confirmed again', async () => {
  const store = createSignedInStore();
  await drawUp(store);
  backEnd.answers[LOAN] = {status: 503, text: '<h1>Try later</h1>'};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(7000);
  expect(readAlert()).toMatch(/don't know yet.*\$500\.00.*only once/);
  closeAlert();

  // Who has left the offer is led back to it, instead of getting a second one.
  await drawUp(store);
  expect(drawnUp()).toHaveLength(1);
  expect(readAlert()).toMatch(/don't know yet.*\$500\.00.*only once/);
  backEnd.answers[LOAN] = {body: {}, delayMs: 1000};
  const asked = backEnd.countOf(LOAN);
  pressInAlert('Confirm again');
  await wait(50);
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  expect(backEnd.countOf(LOAN)).toBe(asked + 1);
  expect(backEnd.requests.filter(({path}) => path === LOAN).at(-1)).toMatchObject({
    method: 'PUT',
    body: {loanUuid: 'loan'},
  });
  expect(readAlert()).toMatch(/It was made/);
});

test('what is refused when it is confirmed again is named', async () => {
  await loseAnswer();
  await wait(7000);
  backEnd.answers[LOAN] = {status: 403, body: {loanRejectionReason: CODE_REQUIRED}};
  pressInAlert('Confirm again');
  await wait(7000);
  expect(readAlert()).toMatch(/^Direct loan, \$500\.00.*a step is missing/);
});

test('a look that is refused proves nothing', async () => {
  const store = await loseAnswer();
  await wait(7000);
  closeAlert();
  backEnd.answers['loan/details/loan/v2'] = {status: 429, body: {}};
  await wait(3 * MINUTE_MS);
  store.dispatch(bootstrap());
  await wait(50);
  expect(readAlert()).toBe('');
  expect(store.getState().pendingOperations).toHaveLength(1);
});

test('who waits long hears that within 20 seconds, and the answer still counts', async () => {
  const told: string[] = [];
  const stop = hostToasts(({title}) => told.push(title));
  const store = createSignedInStore();
  await drawUp(store);
  backEnd.answers[LOAN] = {body: {isFirstLoan: false}, delayMs: 40_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(20_000);
  expect(told).toEqual(['This is taking longer than usual']);
  await wait(21_000);
  stop();
  expect(appNavigator.opened).toContain('SuccessDirectLoan');
  expect(backEnd.countOf(LOAN)).toBe(2);
});

test('who asks again while the answer is on its way hears so in passing: an alert would hide the news', async () => {
  const told: string[] = [];
  const stop = hostToasts(({title}) => told.push(title));
  const store = createSignedInStore();
  await drawUp(store);
  backEnd.answers[LOAN] = {body: {isFirstLoan: false}, delayMs: 10_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  appNavigator.goTo('Home');
  await drawUp(store);
  expect(drawnUp()).toHaveLength(1);
  await wait(10_000);
  stop();
  expect(readAlert()).toBe('');
  expect(told).toEqual(['This is taking longer than usual', 'Your loan is on its way!']);
});

test('who has gone on is not told to wait for what they do there', async () => {
  const showToast = jest.fn();
  const stop = hostToasts(showToast);
  const store = createSignedInStore();
  await drawUp(store);
  backEnd.answers[LOAN] = {body: {isFirstLoan: false}, delayMs: 40_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  appNavigator.goTo('BillPayment');
  await wait(20_000);
  stop();
  expect(showToast).not.toHaveBeenCalled();
});

test('who has heard that it was made is not told to wait for it', async () => {
  const showToast = jest.fn();
  const stop = hostToasts(showToast);
  const store = createSignedInStore();
  await drawUp(store);
  backEnd.answers[LOAN] = {body: {isFirstLoan: false}, delayMs: 40_000};
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait(1000);
  letItBeMade();
  await drawUp(store);
  expect(readAlert()).toMatch(/It was made/);
  await wait(40_000);
  stop();
  expect(showToast).not.toHaveBeenCalled();
});

test('whoever starts the app anew hears of what was under way, and the next person does not', async () => {
  await loseAnswer();
  await wait(10);
  letItBeMade();

  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'token', authAction: 'API'}));
  store.dispatch(resumedSession());
  await wait(50);
  expect(readAlert()).toBe('');
  store.dispatch(verifiedLockScreenPin());
  await wait(50);
  expect(readAlert()).toMatch(/It was made.*\$500\.00/);

  await loseAnswer();
  await wait(10);
  store.dispatch(logOutRequestCompleted());
  await wait(10);
  const next = createStore();
  next.dispatch(resumedSession());
  await wait(50);
  expect(next.getState().pendingOperations).toEqual([]);
});
