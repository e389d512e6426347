import type {LoanDetails} from '#/api/types/loans';
import {getLoanDetails as pressLoanButton} from '#/features/use-everywhere/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {
  getLoanPayments,
  getNextTransactionPage,
  getPastPayment,
  getUpcomingPayment,
  linkCardToLoan,
  setCards,
  setLoanDetailsResponse,
  setSelectedLoanUuid,
  updateUpcomingPayment,
} from './actions';

const detailsOf = (title: string) => ({body: {section: {title, payments: []}}});

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('Repayment');
  backEnd.open();
});

afterEach(() => jest.useRealTimers());

test.each([
  ['upcoming', getUpcomingPayment],
  ['past', getPastPayment],
])('an opened %s payment stays when the next one arrives unasked', async (kind, open) => {
  backEnd.answers['loan/upcoming-payment/next'] = {...detailsOf('next'), delayMs: 500};
  backEnd.answers[`loan/${kind}-payment/opened`] = detailsOf('opened');
  const store = createSignedInStore();
  store.dispatch(updateUpcomingPayment('next'));
  store.dispatch(open('opened'));
  await jest.advanceTimersByTimeAsync(1000);
  const {pastPaymentDetails, upcomingPaymentDetails} = store.getState().repayment;
  expect(appNavigator.screenName).toBe('PaymentDetails');
  expect((upcomingPaymentDetails ?? pastPaymentDetails)?.section.title).toBe('opened');
});

test('a payment that is left open over its date says that it is late', async () => {
  const path = 'loan/upcoming-payment/next';
  backEnd.answers[path] = detailsOf('due');
  const store = createSignedInStore();
  store.dispatch(getUpcomingPayment('next'));
  await jest.advanceTimersByTimeAsync(10);
  backEnd.answers[path] = detailsOf('late');
  store.dispatch(updateUpcomingPayment('next'));
  await jest.advanceTimersByTimeAsync(10);
  expect(store.getState().repayment.upcomingPaymentDetails?.section.title).toBe('late');
});

test('a loan that can not be opened is told on the screen where it was pressed', async () => {
  const refusal = {status: 404, body: {message: 'No such loan'}};
  backEnd.answers['loan/details/uuid/v2'] = refusal;
  const store = createSignedInStore();
  store.dispatch(pressLoanButton('uuid'));
  await jest.advanceTimersByTimeAsync(1);
  expect(store.getState().repayment.errorMessage.message).toBe('No such loan');
  expect(readAlert()).toBe('');

  appNavigator.goTo('Inbox');
  store.dispatch(pressLoanButton('uuid'));
  await jest.advanceTimersByTimeAsync(1);
  expect(readAlert()).toMatch('No such loan');
  expect(appNavigator.opened).toEqual([]);
});

test.each([
  ['open', 'loan', 'new'],
  ['replaced by another', 'other loan', 'old'],
])(
  'a card that was chosen for a loan shows at once while the loan is %s',
  async (_, open, shown) => {
    backEnd.answers['cards/link-loan'] = {body: {}};
    const store = createSignedInStore();
    const cardDetails = {uuid: 'old', lastFour: '1111', brand: 'Visa'};
    store.dispatch(setCards([{uuid: 'new', lastFourDigits: '2222', brand: 'Visa'}]));
    store.dispatch(setLoanDetailsResponse({overview: {cardDetails}} as LoanDetails));
    store.dispatch(setSelectedLoanUuid('loan'));
    store.dispatch(linkCardToLoan({cardUuid: 'new', loanUuid: 'loan'}));
    store.dispatch(setSelectedLoanUuid(open));
    await jest.advanceTimersByTimeAsync(1);
    expect(store.getState().repayment.loanDetails?.overview.cardDetails?.uuid).toBe(shown);
  },
);

test('users can see and pay what they owe even if the marketplace does not answer', async () => {
  const loan = {loanUuid: 'uuid', productName: '', marketplaceCartId: 'cart'};
  const path = 'v2/app/repayment/active-and-authorized-loans';
  backEnd.answers[path] = {body: {upcomingLoans: [loan]}};
  backEnd.answers['commerce/store/auth/tavu/token'] = {body: {access_token: 'token'}};
  backEnd.answers['commerce/store/orders/cart/cart'] = {delayMs: 50_000};
  const store = createSignedInStore();
  store.dispatch(getLoanPayments());
  await jest.advanceTimersByTimeAsync(5000);
  const {activeLoans, isAwaitingNetworkRequest} = store.getState().repayment;
  expect(activeLoans?.upcomingLoans[0]?.productName).toBe('Tavu shop');
  expect(isAwaitingNetworkRequest).toBe(false);
});

test('after a bank transfer, which only the credit shows, the amount is no longer due', async () => {
  const path = 'v2/app/repayment/upcoming-payments';
  Object.assign(backEnd.answers, {
    'v2/app/repayment/active-and-authorized-loans': {body: {upcomingLoans: []}},
    'v2/app/repayment/past-payments': {body: {pastPayments: []}},
    'v2/app/repayment/make-payment-details': {body: {totalDue: {}, speiRepaymentDetails: {}}},
  });
  const answerWith = (key: string) => {
    backEnd.answers[path] = {body: {payments: [{key}]}};
  };
  const tellCredit = async (displayValue: string) => {
    const creditBalance = {total: {available: {displayValue}}};
    backEnd.answers['v2/bootstrap'] = {body: {creditBalance}};
    store.dispatch(bootstrap());
    await jest.advanceTimersByTimeAsync(10);
  };
  const store = createSignedInStore();
  answerWith('paid by transfer');
  await tellCredit('$100.00');
  store.dispatch(getLoanPayments());
  await jest.advanceTimersByTimeAsync(10);
  answerWith('next');
  await tellCredit('$100.00');
  expect(backEnd.countOf(path)).toBe(1);
  await tellCredit('$600.00');
  expect(store.getState().repayment.upcomingPayments?.payments[0]?.key).toBe('next');
});

test('each page of the transactions follows on the one before, until there is none', async () => {
  const store = createSignedInStore();
  const ask = async (answer: object) => {
    backEnd.answers.transactions = answer;
    store.dispatch(getNextTransactionPage());
    store.dispatch(getNextTransactionPage());
    await jest.advanceTimersByTimeAsync(1);
    return store.getState().repayment.transactionHistory.transactions.map(({uuid}) => uuid);
  };
  const page = (uuid: string, nextCursor?: string) => ({
    body: {transactions: [{uuid}], hasNext: Boolean(nextCursor), nextCursor},
  });
  expect(await ask(page('a', 'after a'))).toEqual(['a']);
  expect(await ask({status: 500})).toEqual(['a']);
  expect(await ask(page('b'))).toEqual(['a', 'b']);
  expect(await ask(page('c'))).toEqual(['a', 'b']);
  const asked = backEnd.requests.filter(({path}) => path === 'transactions');
  expect(asked.map(({query}) => query)).toEqual(['', 'cursor=after%20a', 'cursor=after%20a']);
});
