import type {BillToPay} from '#/api/types/billPay';
import {getFailure} from '#/core/cachedRecords';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

const AVAILABLE = 'bill-pay-hub/biller-products/available';
const REMINDERS = 'bill-pay-hub/biller-products/to-remind';
const BILLS = 'bill-pay-hub/bills-to-pay';

const newBiller = {
  billerProductUuid: 'power',
  accountId: '123',
  accountIdType: 'ACCOUNT_NUMBER',
} as const;

const reminder = (uuid: string) => ({uuid, accountId: uuid, billerProduct: {title: 'Luz'}});

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('BillPayHubAddBiller');
  backEnd.open();
  backEnd.responses[AVAILABLE] = {body: {billerProducts: [{uuid: 'power'}]}};
  backEnd.responses[REMINDERS] = {body: {billerProductsToRemind: [reminder('a'), reminder('b')]}};
  backEnd.responses[BILLS] = {body: {billsToPay: []}};
});

function open() {
  const store = createSignedInStore();
  return {store, hub: () => store.getState().billPayHub};
}

test('bills are grouped by status and sorted by date', async () => {
  const {hub, store} = open();
  const bill = (status: string, dueAt: string | null = null, paidAt: string | null = null) =>
    ({status, dueAt, paidAt}) as BillToPay;
  const due = [
    bill('CREATED', '2030-02-01T00:00:00Z'),
    // The last hour of January in Mexico, when it is already February in UTC.
    bill('CREATED', '2030-01-31T23:00:00-06:00'),
    bill('CREATED'),
  ];
  const paid = [
    bill('PAID', null, '2029-03-01T00:00:00Z'),
    bill('PAID', null, '2029-01-01T00:00:00Z'),
    bill('PAID'),
  ];
  const processing = [bill('PROCESSING')];
  // A bill with a status that the app doesn't know is in no group, because nothing says that it is due.
  const billsToPay = [...due, ...paid, ...processing, {...bill('CREATED'), status: 'CANCELLED'}];
  billsToPay.reverse();
  backEnd.responses[BILLS] = {body: {billsToPay}};
  store.dispatch(actions.getBillsToPay());
  await wait();
  expect(hub()).toMatchObject({
    billsToPay,
    billsToPayInCreatedStatus: due,
    billsToPayInProcessingStatus: processing,
    billsToPayInPaidStatus: paid,
  });
  const previous = hub();
  store.dispatch(actions.getBillsToPay());
  await wait();
  expect(hub().billsToPayInCreatedStatus).toBe(previous.billsToPayInCreatedStatus);
});

test.each([
  ['availableBillers', AVAILABLE, actions.getBillPayHubAvailableBillers, 'availableBillerProducts'],
  ['billers', REMINDERS, actions.getAddedBillersToRemind, 'billerProductsToRemind'],
  ['bills', BILLS, actions.getBillsToPay, 'billsToPayInCreatedStatus'],
] as const)(
  'after a failed request for %s, a retry succeeds',
  async (record, path, request, member) => {
    const {hub, store} = open();
    const answer = backEnd.responses[path] ?? {};
    backEnd.responses[path] = {status: 400, body: {message: 'Hoy no'}};
    store.dispatch(request());
    await wait();
    expect(hub()).toMatchObject({[member]: null, isLoading: false});
    expect(getFailure(store.getState(), record)).toEqual({message: 'Hoy no', canRetry: false});
    backEnd.responses[path] = answer;
    store.dispatch(request());
    expect(getFailure(store.getState(), record)).toBeUndefined();
    await wait();
    expect(hub()[member]).not.toBeNull();
  },
);

test('submitting a new biller twice saves it once and opens the bill-pay hub', async () => {
  const {hub, store} = open();
  store.dispatch(actions.getAddedBillersToRemind());
  store.dispatch(actions.getBillsToPay());
  await wait();
  backEnd.responses[REMINDERS] = {
    body: {billerProductsToRemind: [reminder('a'), reminder('b'), reminder('123')]},
  };
  store.dispatch(actions.saveNewBiller(newBiller));
  store.dispatch(actions.saveNewBiller(newBiller));
  await wait();
  const saved = backEnd.requests.filter(({method}) => method === 'POST');
  expect(saved.map(({body}) => body)).toEqual([{...newBiller, billPayFlowLoanUuid: null}]);
  expect(appNavigator.opened).toEqual(['BillPayHub']);
  expect(hub().billerProductsToRemind).toHaveLength(3);
  expect(backEnd.countRequestsTo(BILLS)).toBe(2);
});

test('a rejected biller shows an error and keeps the form open', async () => {
  const {hub, store} = open();
  backEnd.responses[REMINDERS] = {status: 400, body: {message: 'No existe'}};
  store.dispatch(actions.saveNewBiller(newBiller));
  await wait();
  expect(hub()).toMatchObject({errorMessage: {message: 'No existe'}, isLoading: false});
  expect(appNavigator.opened).toEqual([]);
});

test.each([
  ['succeeds, the biller disappears', {}, ['b'], ''],
  [
    'fails, the biller stays and an alert shows the error',
    {status: 500},
    ['a', 'b'],
    'encountered an error',
  ],
])('if deleting a biller %s', async (_, response, left, message) => {
  const {hub, store} = open();
  store.dispatch(actions.getAddedBillersToRemind());
  await wait();
  document.body.replaceChildren();
  backEnd.responses[`${REMINDERS}/a`] = response;
  backEnd.responses[REMINDERS] = {body: {billerProductsToRemind: left.map(reminder)}};
  store.dispatch(actions.goDeleteSelectedReminder('a'));
  await wait();
  expect(hub().billerProductsToRemind?.map(({uuid}) => uuid)).toEqual(left);
  expect(readAlert()).toMatch(message);
});
