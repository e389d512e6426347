import {hostToasts} from '#/core/toasts';
import {clearErrorMessage, getPaymentPart, processPayment} from '#/credit/actions';
import {generateUUID} from '#/credit/card-payment/idempotencyKey';
import * as cash from '#/features/repayment/direct-loan/actions';
import {cardPayments} from '#/platform/cardPayments';
import {loggedIn, logout, resumedSession} from '#/session/auth/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {fastClock} from '#/testing/fastClock';
import {createWalk, playAll} from '#/testing/randomWalks';
import {createSignedInStore} from '#/testing/store';

/*
 * Random walks through the app. A user borrows cash and pays by card, while requests and responses get lost, the
 * app is closed, and they log out. In the end, the back end must have done what they have read. A failed test
 * prints the shortest walk to the fault. `WALKS=2000 npm run test:unit -- runOperation` tries more of them.
 */

/**
 * A submitted form. Submitting the same again is the same order, until the user has read its result. Texts about
 * the order contain its name, except after a new login.
 */
interface Order {
  kind: 'loan' | 'payment';
  form: string;
  name: string;
  result?: 'made' | 'not made';
}

/** What happens to a request. After the status 500, the app can't know whether it has arrived. */
const FATES: Record<string, {status: number; arrivesAfter?: number; delayMs?: number}> = {
  answered: {status: 200, arrivesAfter: 0},
  unanswered: {status: 500, arrivesAfter: 0},
  late: {status: 500, arrivesAfter: 110_000},
  hanging: {status: 500, arrivesAfter: 170_000, delayMs: 59_000},
  lost: {status: 500},
  refused: {status: 403},
};
/** The user has to enter a code, and can then submit the form again. */
const CODE_REQUIRED = {loanRejectionReason: 'TXN_MODEL_BLOCKING_ACTION_REQUIRED'};
const AMOUNTS: Record<string, string> = {A: '$500.00', B: '$800.00'};
const CARDS = ['4242', '5555'].map(uuid => ({uuid, brand: 'Visa', lastFourDigits: uuid}));

let store: ReturnType<typeof createSignedInStore>;
let fate = '';
let orders: Order[];
let requests: {id: string; order?: Order; arrivesAt: number}[];
let faults: string[];

/** The requests that the back end has carried out. It ignores those that repeat the id of an earlier one. */
const getDone = () =>
  requests
    .filter(({arrivesAt}) => arrivesAt <= Date.now())
    .sort((first, second) => first.arrivesAt - second.arrivesAt)
    .filter(({id}, index, arrived) => arrived.findIndex(other => other.id === id) === index);

function receive(kind: Order['kind'], id: string, target = '') {
  const {arrivesAfter, ...response} = FATES[fate] ?? {};
  const order = orders.findLast(latest => latest.kind === kind);
  if (!order?.form.startsWith(target)) {
    faults.push(`The app sent a ${kind} for ${target}, but the form showed ${order?.form}`);
  }
  if (arrivesAfter !== undefined) {
    requests.push({id, order, arrivesAt: Date.now() + arrivesAfter});
  }
  const body = {paymentIntentClientSecret: id, amount: order?.name};
  return {...response, body: fate === 'refused' ? CODE_REQUIRED : body};
}

const toMoney = (pesos: number) => ({amount: {amountE5: pesos * 100_000, currencyCode: 'MXN'}});
const getDebt = () => 900 - 100 * getDone().filter(({order}) => order?.kind === 'payment').length;

/** Returns the response to the latest request. */
function respond(path: string) {
  const {method, body} = backEnd.requests.at(-1) as {method: string; body?: Record<string, string>};
  const {
    loanUuid = `${body?.recipientKey}-${Date.now()}`,
    idempotencyKey = '',
    cardUuid,
  } = {...body};
  const amount = {value: {displayValue: getDone().find(({id}) => path.includes(id))?.order?.name}};
  const loanInfo = {loanUuid, breakdown: [], schedule: [], notes: []};
  const upcomingLoans = getDone().map(({id}) => ({loanUuid: id}));
  const debt = {totalDue: toMoney(getDebt()), speiRepaymentDetails: {}, cards: CARDS};
  const responses: Record<string, () => object> = {
    'GET v2/bootstrap': () => ({body: {user: {uuid: 'ana'}}}),
    'POST direct-loan': () => ({body: {loanInfo}}),
    'PUT direct-loan': () => receive('loan', loanUuid, loanUuid[0]),
    'GET v2/app/repayment/active-and-authorized-loans': () => ({body: {upcomingLoans}}),
    'POST cards/make-payment': () => receive('payment', idempotencyKey, cardUuid),
    'GET v2/app/repayment/make-payment-details': () => ({body: debt}),
  };
  const loanDetails = {overview: {amount}, paymentSchedule: {payments: []}};
  return responses[`${method} ${path}`]?.() ?? {body: loanDetails};
}

async function readPayment(clientSecret: string) {
  const created = getDone().find(({id}) => id === clientSecret)?.arrivesAt;
  return {paymentIntent: {status: 'Succeeded', clientSecret, created: String(created)}} as const;
}

/** The user reads a text, and takes it for the result of their latest order that it fits. */
function read(text: string) {
  const fitting = orders.filter(({kind, name}) =>
    text.includes(/[$*]\d/.test(text) ? name : `Your ${kind}`),
  );
  const order = fitting.findLast(({result}) => !result);
  const earlier = fitting.findLast(other => other !== order && other.result !== 'not made');
  if (order && earlier && /not charged again/.test(text)) {
    [earlier.result, order.result] = ['made', 'not made'];
  } else if (order && /^It was made|on its way|^Thank you|charged again/.test(text)) {
    order.result = 'made';
  } else if (order && /^It wasn't made/.test(text)) {
    order.result = 'not made';
  }
}

/** Starts the app. If it was open, everything that it was doing ends. */
async function openApp(action: {type: string}) {
  fastClock.endApp();
  for (const request of requests) {
    // A request arrives at most two minutes after its connection was closed.
    request.arrivesAt = Math.min(request.arrivesAt, Date.now() + 120_000);
  }
  document.body.replaceChildren();
  backEnd.open();
  backEnd.responses = new Proxy({}, {get: (_, path) => respond(String(path))});
  appNavigator.open('Home');
  store = createSignedInStore();
  store.dispatch(action);
  store.dispatch(bootstrap());
  await fastClock.wait(6);
}

function submit(order: Order) {
  const same = orders.find(({form, result}) => form === order.form && !result);
  orders = [...orders.filter(other => other !== same), same ?? order];
}

const steps: Record<string, (value: string, target: string) => unknown> = {
  async borrow(nextFate, account) {
    fate = nextFate;
    if (appNavigator.screenName !== 'StartDirectLoan') {
      appNavigator.goTo('StartDirectLoan');
      store.dispatch(cash.setLoanOptions({availableAmounts: []}));
    }
    const getForm = () => store.getState().directLoan;
    if (getForm().isAwaitingNetworkRequest) {
      return;
    }
    const name = AMOUNTS[account] ?? '';
    if (!getForm().createLoanResponse || getForm().createLoanRequest.recipientKey !== account) {
      const amount = {...toMoney(1), display: {displayValue: name}};
      store.dispatch(cash.setLoanAmount({amount, repaymentOptions: []}));
      store.dispatch(cash.setRecipient(account));
      store.dispatch(cash.getCreateLoanResponse());
      await fastClock.wait(0.1);
    }
    if (getForm().createLoanResponse && !readAlert()) {
      submit({kind: 'loan', form: account, name});
      store.dispatch(cash.getConfirmLoanResponse(false));
    }
  },
  async pay(nextFate, cardUuid) {
    fate = nextFate;
    appNavigator.goTo('MakePaymentSingleOption');
    store.dispatch(getPaymentPart('debt'));
    await fastClock.wait(0.1);
    if (!store.getState().repayment.isAwaitingNetworkRequest && !readAlert()) {
      submit({kind: 'payment', form: `${cardUuid}, debt ${getDebt()}`, name: `*${cardUuid}`});
      const idempotencyKey = generateUUID(cardUuid);
      store.dispatch(processPayment({cardUuid, ...toMoney(100), idempotencyKey}));
    }
  },
  async pressInAlert(button) {
    read(readAlert());
    const buttons = document.querySelectorAll<HTMLElement>('dialog:first-of-type button');
    (buttons[Number(button)] ?? buttons[0])?.click();
    await fastClock.wait(0.1);
    // Some buttons open what the alert was about.
    appNavigator.opened = [];
  },
  wait: seconds => fastClock.wait(Number(seconds)),
  restart: () => openApp(resumedSession()),
  async logOutAndIn() {
    store.dispatch(logout());
    await fastClock.wait(0.1);
    await openApp(loggedIn());
  },
};

/** Plays a walk, waits until every result is known, and returns what was wrong. */
async function play(walk: string[]): Promise<string[]> {
  [orders, requests, faults] = [[], [], []];
  localStorage.clear();
  const stop = hostToasts(({title, text}) => read(`${title} ${text}`));
  await openApp(loggedIn());
  for (const step of [...walk, ...Array(7).fill(['wait 60', 'pressInAlert 0']).flat()]) {
    const [name, value, target] = step.split(' ');
    const isSubmission = /borrow|pay/.test(name);
    if (isSubmission && readAlert()) {
      await steps.pressInAlert?.('0', '');
    }
    if (!isSubmission || !readAlert()) {
      await steps[name]?.(value, target);
      await fastClock.wait(0.1);
    }
    const {message} = store.getState().repayment.errorMessage;
    read(message && `It wasn't made: Your payment. ${message}`);
    // The user reads each message only once.
    store.dispatch(clearErrorMessage());
    if (appNavigator.opened.some(screen => /Success|Confirmation/.test(screen))) {
      read(`It was made: ${JSON.stringify(appNavigator.params)}`);
    }
    appNavigator.opened = [];
  }
  stop();
  const isPending = store.getState().pendingOperations.length > 0;
  for (const order of orders.filter(({result}) => result || !isPending)) {
    const count = getDone().filter(request => request.order === order).length;
    if (count !== (order.result === 'made' ? 1 : 0)) {
      faults.push(`${order.kind} for ${order.form}: made ${count} times, told: ${order.result}`);
    }
  }
  return readAlert() ? [...faults, `The alerts don't end: ${readAlert()}`] : faults;
}

/** Walks that have led to a loan that was signed twice or unnoticed, or to a payment that wasn't made. */
const FORMER_FAULTS = [
  ['borrow late A', 'wait 8', 'borrow refused A'],
  ['borrow hanging A', 'wait 50', 'restart'],
  ['borrow late A', 'wait 8', 'pressInAlert 0', 'wait 130', 'restart'],
  ['borrow lost A', 'wait 8', 'pressInAlert 0', 'borrow answered B', 'pressInAlert 1'],
  ['pay unanswered 4242', 'wait 20', 'pressInAlert 0', 'pay answered 4242', 'wait 8', 'restart'],
];

const count = Number(process.env.WALKS ?? 100);
jest.setTimeout(60_000 + count * 1000);

test('after random walks, the user has read what was made, and nothing was made twice', async () => {
  fastClock.start();
  jest.spyOn(cardPayments, 'handleNextAction').mockImplementation(readPayment);
  jest.spyOn(cardPayments, 'readPayment').mockImplementation(readPayment);
  const createRandomWalk = (_: unknown, seed: number) =>
    createWalk(seed, pick =>
      pick([
        `borrow ${pick(Object.keys(FATES))} ${pick(['A', 'A', 'B'])}`,
        `pay ${pick(Object.keys(FATES))} ${pick(['4242', '4242', '5555'])}`,
        `pressInAlert ${pick([0, 0, 1, 2])}`,
        `wait ${pick([8, 20, 50, 130])}`,
        pick(['restart', 'logOutAndIn', 'wait 8']),
      ]),
    );
  await playAll([...FORMER_FAULTS, ...Array.from({length: count}, createRandomWalk)], play);
});
