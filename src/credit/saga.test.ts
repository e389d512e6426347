import type {LoanDetails} from '#/api/types/loans';
import {getLoanDetails as pressLoanButton} from '#/features/use-everywhere/actions';
import {bootstrap} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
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

const createDetails = (title: string) => ({body: {section: {title, payments: []}}});

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('Repayment');
  backEnd.open();
});

afterEach(() => jest.useRealTimers());

test.each([
  ['upcoming', getUpcomingPayment],
  ['past', getPastPayment],
])(
  'a background refetch of the next payment does not replace an open %s payment',
  async (kind, open) => {
    backEnd.responses['loan/upcoming-payment/next'] = {...createDetails('next'), delayMs: 500};
    backEnd.responses[`loan/${kind}-payment/opened`] = createDetails('opened');
    const store = createSignedInStore();
    store.dispatch(updateUpcomingPayment('next'));
    store.dispatch(open('opened'));
    await wait(1000);
    const {pastPaymentDetails, upcomingPaymentDetails} = store.getState().repayment;
    expect(appNavigator.screenName).toBe('PaymentDetails');
    expect((upcomingPaymentDetails ?? pastPaymentDetails)?.section.title).toBe('opened');
  },
);

test('a background refetch of the open payment updates it on the screen', async () => {
  const path = 'loan/upcoming-payment/next';
  backEnd.responses[path] = createDetails('due');
  const store = createSignedInStore();
  store.dispatch(getUpcomingPayment('next'));
  await wait();
  backEnd.responses[path] = createDetails('late');
  store.dispatch(updateUpcomingPayment('next'));
  await wait();
  expect(store.getState().repayment.upcomingPaymentDetails?.section.title).toBe('late');
});

test('if the current screen cannot show the error of a loan, an alert shows it', async () => {
  const rejection = {status: 404, body: {message: 'No such loan'}};
  backEnd.responses['loan/details/uuid/v2'] = rejection;
  const store = createSignedInStore();
  store.dispatch(pressLoanButton('uuid'));
  await wait();
  expect(store.getState().repayment.errorMessage.message).toBe('No such loan');
  expect(readAlert()).toBe('');

  appNavigator.goTo('Inbox');
  store.dispatch(pressLoanButton('uuid'));
  await wait();
  expect(readAlert()).toMatch('No such loan');
  expect(appNavigator.opened).toEqual([]);
});

test.each([
  ['its loan is open', 'loan', 'new'],
  ['another loan is open', 'other loan', 'old'],
])(
  'a newly linked card replaces the old one on the screen only if its loan is open: %s',
  async (_, open, shown) => {
    backEnd.responses['cards/link-loan'] = {body: {}};
    const store = createSignedInStore();
    const cardDetails = {uuid: 'old', lastFour: '1111', brand: 'Visa'};
    store.dispatch(setCards([{uuid: 'new', lastFourDigits: '2222', brand: 'Visa'}]));
    store.dispatch(setLoanDetailsResponse({overview: {cardDetails}} as LoanDetails));
    store.dispatch(setSelectedLoanUuid('loan'));
    store.dispatch(linkCardToLoan({cardUuid: 'new', loanUuid: 'loan'}));
    store.dispatch(setSelectedLoanUuid(open));
    await wait();
    expect(store.getState().repayment.loanDetails?.overview.cardDetails?.uuid).toBe(shown);
  },
);

test('if the marketplace does not respond, the loans appear with a generic product name', async () => {
  const loan = {loanUuid: 'uuid', productName: '', marketplaceCartId: 'cart'};
  const path = 'v2/app/repayment/active-and-authorized-loans';
  backEnd.responses[path] = {body: {upcomingLoans: [loan]}};
  backEnd.responses['commerce/store/auth/tavu/token'] = {body: {access_token: 'token'}};
  backEnd.responses['commerce/store/orders/cart/cart'] = {delayMs: 50_000};
  const store = createSignedInStore();
  store.dispatch(getLoanPayments());
  await wait(5000);
  const {activeLoans, isAwaitingNetworkRequest} = store.getState().repayment;
  expect(activeLoans?.upcomingLoans[0]?.productName).toBe('Tavu shop');
  expect(isAwaitingNetworkRequest).toBe(false);
});

test('the upcoming payments are refetched when the available credit has changed', async () => {
  const path = 'v2/app/repayment/upcoming-payments';
  Object.assign(backEnd.responses, {
    'v2/app/repayment/active-and-authorized-loans': {body: {upcomingLoans: []}},
    'v2/app/repayment/past-payments': {body: {pastPayments: []}},
    'v2/app/repayment/make-payment-details': {body: {totalDue: {}, speiRepaymentDetails: {}}},
  });
  const respondWith = (key: string) => {
    backEnd.responses[path] = {body: {payments: [{key}]}};
  };
  const refetchCredit = async (displayValue: string) => {
    const creditBalance = {total: {available: {displayValue}}};
    backEnd.responses['v2/bootstrap'] = {body: {creditBalance}};
    store.dispatch(bootstrap());
    await wait();
  };
  const store = createSignedInStore();
  respondWith('paid by transfer');
  await refetchCredit('$100.00');
  store.dispatch(getLoanPayments());
  await wait();
  respondWith('next');
  await refetchCredit('$100.00');
  expect(backEnd.countRequestsTo(path)).toBe(1);
  await refetchCredit('$600.00');
  expect(store.getState().repayment.upcomingPayments?.payments[0]?.key).toBe('next');
});

test('each page of transactions is added to the list, and a failed page is requested again', async () => {
  const store = createSignedInStore();
  const fetchPage = async (response: object) => {
    backEnd.responses.transactions = response;
    store.dispatch(getNextTransactionPage());
    store.dispatch(getNextTransactionPage());
    await wait();
    return store.getState().repayment.transactionHistory.transactions.map(({uuid}) => uuid);
  };
  const page = (uuid: string, nextCursor?: string) => ({
    body: {transactions: [{uuid}], hasNext: Boolean(nextCursor), nextCursor},
  });
  expect(await fetchPage(page('a', 'after a'))).toEqual(['a']);
  expect(await fetchPage({status: 500})).toEqual(['a']);
  expect(await fetchPage(page('b'))).toEqual(['a', 'b']);
  expect(await fetchPage(page('c'))).toEqual(['a', 'b']);
  const requests = backEnd.requests.filter(({path}) => path === 'transactions');
  expect(requests.map(({query}) => query)).toEqual(['', 'cursor=after%20a', 'cursor=after%20a']);
});
