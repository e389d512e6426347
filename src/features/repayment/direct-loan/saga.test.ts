import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import {setSelectedDebitCard} from '#/credit/actions';
import {attribution} from '#/platform/attribution';
import {notificationPermission} from '#/platform/notificationPermission';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

const LOAN = 'direct-loan';
const loanInfo = {loanUuid: 'loan', breakdown: [], schedule: [], notes: []} as LoanInfo;
/**
 * An incomplete response. The app removes its null entries and adds the missing fields. `loanInfo` is the
 * result.
 */
const incompleteLoanInfo = {loanUuid: 'loan', breakdown: [null], schedule: []};
const confirmation = {
  isFirstLoan: true,
  confirmationMessage: '¡Listo!',
  confirmationReference: 'TV1',
  amount: '$500.00',
  installments: 4,
  firstDueDate: '15 de enero',
};

const plan = (uuid: string) => ({uuid, installments: 4}) as PaymentOption;
const offer = (amountE5: number, ...repaymentOptions: PaymentOption[]): actions.CashOffer => ({
  amount: {amount: {amountE5, currencyCode: 'MXN'}, display: {displayValue: ''}},
  repaymentOptions,
});
const offers = [offer(50_000_000, plan('a'), plan('b')), offer(70_000_000, plan('b'))] as const;

const logEvent = jest.spyOn(attribution, 'logEvent').mockResolvedValue();
const checkPermission = jest.spyOn(notificationPermission, 'check');

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('StartDirectLoan');
  logEvent.mockClear();
  checkPermission.mockResolvedValue('granted');
  backEnd.open();
  backEnd.responses['device/state'] = {};
  backEnd.responses[LOAN] = {body: {loanInfo: incompleteLoanInfo}};
});

afterEach(() => jest.useRealTimers());

const getRequests = (method: string) =>
  backEnd.requests.filter(request => request.path === LOAN && request.method === method);

/** Fills in the form, so that the test only has to request the loan. */
function fillIn() {
  const store = createSignedInStore();
  store.dispatch(actions.setLoanOptions({availableAmounts: [...offers]}));
  store.dispatch(actions.setLoanAmount(offers[0]));
  store.dispatch(actions.setRepaymentOption(plan('b')));
  store.dispatch(actions.setRecipient('clabe'));
  return store;
}

async function openWithLoan() {
  const store = fillIn();
  store.dispatch(actions.getCreateLoanResponse());
  await wait();
  return store;
}

test.each([
  ['account', actions.setRecipient('other'), 'b'],
  ['plan', actions.setRepaymentOption(plan('a')), 'a'],
  ['amount with the same plan', actions.setLoanAmount(offers[1]), 'b'],
  ['amount without that plan', actions.setLoanAmount(offer(1, plan('c'))), ''],
])('choosing another %s removes the requested loan', async (_, change, planUuid) => {
  const store = await openWithLoan();
  const loan = () => store.getState().directLoan;
  expect(loan().createLoanResponse?.loanInfo).toEqual(loanInfo);
  store.dispatch(change);
  expect(loan().createLoanResponse).toBeNull();
  expect(loan().createLoanRequest.repaymentOptionUuid).toBe(planUuid);

  backEnd.responses[LOAN] = {body: {loanInfo}, delayMs: 500};
  store.dispatch(actions.getCreateLoanResponse());
  store.dispatch(actions.getCreateLoanResponse());
  await wait();
  expect(getRequests('POST')).toHaveLength(2);
  store.dispatch(change);
  await wait();
  expect(loan().isAwaitingNetworkRequest).toBe(false);
  await wait(1000);
  expect(loan().createLoanResponse).toBeNull();
});

test.each([
  ['without a card', false, 'granted', ['Home', 'SuccessDirectLoan'], incompleteLoanInfo],
  [
    'with a card and without permission for notifications',
    true,
    'denied',
    ['Home', 'SuccessDirectLoan', 'NotificationPrompt'],
    {...incompleteLoanInfo, cardUuid: 'card'},
  ],
] as const)(
  'confirming a loan %s twice sends one request',
  async (_, needsCard, permission, routes, body) => {
    checkPermission.mockResolvedValue(permission);
    const store = await openWithLoan();
    store.dispatch(setSelectedDebitCard({uuid: 'card', brand: 'Visa', lastFourDigits: '4242'}));
    backEnd.responses[LOAN] = {body: confirmation};
    store.dispatch(actions.getConfirmLoanResponse(needsCard));
    store.dispatch(actions.getConfirmLoanResponse(needsCard));
    await wait();
    expect(getRequests('PUT').map(request => request.body)).toEqual([body]);
    expect(appNavigator.opened).toEqual(routes);
    const {confirmationReference, isFirstLoan, ...terms} = confirmation;
    expect(appNavigator.params).toMatchObject(terms);
    expect(logEvent.mock.calls).toEqual([
      ['PURCHASE', expect.objectContaining({value: 500})],
      ['first_loan', {data: {loanUuid: 'loan', confirmationReference}}],
    ]);
    expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(1);
    expect(store.getState().directLoan.confirmLoanResponse).toEqual(confirmation);

    store.dispatch(actions.getConfirmLoanResponse(needsCard));
    await wait();
    expect(getRequests('PUT')).toHaveLength(1);
  },
);

test('a loan whose response was lost is not confirmed again with another card', async () => {
  const store = await openWithLoan();
  backEnd.responses[LOAN] = {status: 500};
  for (const uuid of ['first', 'second']) {
    store.dispatch(setSelectedDebitCard({uuid, brand: 'Visa', lastFourDigits: '4242'}));
    store.dispatch(actions.getConfirmLoanResponse(true));
    await wait(7000);
    expect(readAlert()).toMatch(/don't know yet/);
    pressInAlert('Close');
    await wait();
  }
  expect(getRequests('PUT')).toHaveLength(1);
});

test('the success screen shows the account that receives the money, even if the user edits the form meanwhile', async () => {
  const store = await openWithLoan();
  backEnd.responses[LOAN] = {body: confirmation, delayMs: 50};
  store.dispatch(actions.getConfirmLoanResponse(false));
  store.dispatch(actions.getLoanOptions());
  store.dispatch(actions.setRecipient('other'));
  await wait(100);
  expect(appNavigator.params).toMatchObject({recipientKey: 'clabe'});
});

const createRejection = (body: object) => ({status: 403, body});

test.each([
  [
    'the user has to pay another loan first',
    createRejection({secondLoanIntervention: true}),
    ['SecondLoanIntervention'],
    '',
    1,
  ],
  [
    'the back end rejects the loan',
    createRejection({loanRejectionReason: 'OTHER', message: 'Hoy no'}),
    [],
    'Hoy no',
    0,
  ],
])('the success screen stays closed if %s', async (...values) => {
  const [, response, routes, message, timesRefreshed] = values;
  const store = await openWithLoan();
  backEnd.responses[LOAN] = response;
  store.dispatch(actions.getConfirmLoanResponse(false));
  await wait();
  const {createLoanResponse, errorMessage, isAwaitingNetworkRequest} = store.getState().directLoan;
  expect(appNavigator.opened).toEqual(routes);
  expect({errorMessage, isAwaitingNetworkRequest}).toEqual({
    errorMessage: expect.stringContaining(message),
    isAwaitingNetworkRequest: false,
  });
  expect(backEnd.countRequestsTo('v2/bootstrap')).toBe(timesRefreshed);
  expect(createLoanResponse).not.toBeNull();
  expect(logEvent).not.toHaveBeenCalled();
});
