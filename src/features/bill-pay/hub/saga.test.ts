import type {BillToPay} from '#/api/types/billPay';
import {isStale} from '#/core/cachedRecords';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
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

const settle = () => new Promise(resolve => setTimeout(resolve, 20));

beforeEach(() => {
  appNavigator.open('BillPayHubAddBiller');
  backEnd.open();
  backEnd.answers[AVAILABLE] = {body: {billerProducts: [{uuid: 'power'}]}};
  backEnd.answers[REMINDERS] = {body: {billerProductsToRemind: [reminder('a'), reminder('b')]}};
  backEnd.answers[BILLS] = {body: {billsToPay: []}};
});

function open() {
  const store = createSignedInStore();
  return {store, hub: () => store.getState().billPayHub};
}

test('bills are separated by status and sorted by date', async () => {
  const {hub, store} = open();
  const bill = (status: string, dueAt: string | null = null, paidAt: string | null = null) =>
    ({status, dueAt, paidAt}) as BillToPay;
  const due = [
    bill('CREATED', '2030-02-01T00:00:00Z'),
    // In Mexico this is the last hour of January.
    bill('CREATED', '2030-01-31T23:00:00-06:00'),
    bill('CREATED'),
  ];
  const paid = [
    bill('PAID', null, '2029-03-01T00:00:00Z'),
    bill('PAID', null, '2029-01-01T00:00:00Z'),
    bill('PAID'),
  ];
  const processing = [bill('PROCESSING')];
  const billsToPay = [...due, ...paid, ...processing].reverse();
  backEnd.answers[BILLS] = {body: {billsToPay}};
  store.dispatch(actions.getBillsToPay());
  await settle();
  expect(hub()).toMatchObject({
    billsToPay,
    billsToPayInCreatedStatus: due,
    billsToPayInProcessingStatus: processing,
    billsToPayInPaidStatus: paid,
  });
  const held = hub();
  store.dispatch(actions.getBillsToPay());
  await settle();
  expect(hub().billsToPayInCreatedStatus).toBe(held.billsToPayInCreatedStatus);
});

test('a bill with an unknown status is due, unless it was paid with Tavu', async () => {
  const {hub, store} = open();
  const bill = {status: 'OVERDUE'};
  backEnd.answers[BILLS] = {body: {billsToPay: [bill, {...bill, billPayment: {}}]}};
  store.dispatch(actions.getBillsToPay());
  await settle();
  expect(hub().billsToPayInCreatedStatus).toHaveLength(1);
  expect(hub().billsToPayInPaidStatus).toHaveLength(1);
});

test.each([
  ['availableBillers', AVAILABLE, actions.getBillPayHubAvailableBillers, 'availableBillerProducts'],
  ['reminders', REMINDERS, actions.getAddedBillersToRemind, 'billerProductsToRemind'],
  ['bills', BILLS, actions.getBillsToPay, 'billsToPayInCreatedStatus'],
] as const)('%s that can not be had can be asked for again', async (list, path, ask, member) => {
  const {hub, store} = open();
  const answer = backEnd.answers[path] ?? {};
  backEnd.answers[path] = {status: 400, body: {message: 'Hoy no'}};
  store.dispatch(ask());
  await settle();
  expect(hub()).toMatchObject({
    [member]: null,
    fetchErrors: {[list]: {message: 'Hoy no', canRetry: false}},
    isLoading: false,
  });
  backEnd.answers[path] = answer;
  store.dispatch(ask());
  expect(hub().fetchErrors).toEqual({});
  await settle();
  expect(hub()[member]).not.toBeNull();
});

test('a biller that was saved leads back to the hub, and is there', async () => {
  const {hub, store} = open();
  store.dispatch(actions.getAddedBillersToRemind());
  store.dispatch(actions.getBillsToPay());
  await settle();
  backEnd.answers[REMINDERS] = {
    body: {billerProductsToRemind: [reminder('a'), reminder('b'), reminder('123')]},
  };
  store.dispatch(actions.saveNewBiller(newBiller));
  store.dispatch(actions.saveNewBiller(newBiller));
  await settle();
  const saved = backEnd.requests.filter(({method}) => method === 'POST');
  expect(saved.map(({body}) => body)).toEqual([{...newBiller, billPayFlowLoanUuid: null}]);
  expect(appNavigator.opened).toEqual(['BillPayHub']);
  expect(hub().billerProductsToRemind).toHaveLength(3);
  expect(backEnd.countOf(BILLS)).toBe(2);
});

test('who leaves a slow form and sends the same biller again keeps it once', async () => {
  const {store} = open();
  backEnd.answers[REMINDERS] = {delayMs: 50};
  store.dispatch(actions.saveNewBiller(newBiller));
  appNavigator.goTo('BillPayHubAvailableBillers');
  await settle();
  appNavigator.goTo('BillPayHubAddBiller');
  store.dispatch(actions.saveNewBiller(newBiller));
  await new Promise(resolve => setTimeout(resolve, 60));
  expect(backEnd.requests.filter(({method}) => method === 'POST')).toHaveLength(1);
  expect(appNavigator.opened).toEqual(['BillPayHub']);
});

test('a biller that was refused stays to be corrected', async () => {
  const {hub, store} = open();
  backEnd.answers[REMINDERS] = {status: 400, body: {message: 'No existe'}};
  store.dispatch(actions.saveNewBiller(newBiller));
  await settle();
  expect(hub()).toMatchObject({errorMessage: {message: 'No existe'}, isLoading: false});
  expect(store.getState().onboarding.isAwaitingNetworkRequest).toBe(false);
  expect(appNavigator.opened).toEqual([]);
});

/** Somebody who sees two billers in the hub. */
async function openHub() {
  const {store, hub} = open();
  store.dispatch(actions.getAddedBillersToRemind());
  await settle();
  return {store, readBillers: () => hub().billerProductsToRemind?.map(({uuid}) => uuid)};
}

test('a biller that was deleted is gone, though the others can not be fetched', async () => {
  const {readBillers, store} = await openHub();
  backEnd.answers[`${REMINDERS}/a`] = {};
  backEnd.answers[REMINDERS] = {status: 500};
  store.dispatch(actions.goDeleteSelectedReminder('a'));
  await settle();
  expect(readBillers()).toEqual(['b']);
  expect(isStale(store.getState(), 'billers')).toBe(true);
});

test.each([
  ['was lost is gone', [reminder('b')], ['b'], ''],
  ['failed is there again', [reminder('a'), reminder('b')], ['a', 'b'], 'encountered an error'],
])('a biller whose deletion %s', async (_, billerProductsToRemind, left, message) => {
  const {readBillers, store} = await openHub();
  document.body.replaceChildren();
  backEnd.answers[`${REMINDERS}/a`] = {status: 500};
  backEnd.answers[REMINDERS] = {body: {billerProductsToRemind}};
  store.dispatch(actions.goDeleteSelectedReminder('a'));
  expect(readBillers()).toEqual(['b']);
  await settle();
  expect(readBillers()).toEqual(left);
  expect(readAlert()).toMatch(message);
});
