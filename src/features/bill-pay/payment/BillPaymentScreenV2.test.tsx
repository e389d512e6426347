import {act, fireEvent, screen} from '@testing-library/react';
import type {Bill, BillPaymentOption} from '#/api/types/billPay';
import type {Product} from '#/api/types/home';
import {navigate} from '#/core/navigation';
import {setCards} from '#/credit/actions';
import {attribution} from '#/platform/attribution';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore, type createStore} from '#/testing/store';
import {gotCreateBillResponse, updateErrorMessage, updateSelectedProduct} from '../actions';
import {updateSelectedBillToPay} from '../hub/actions';
import {BillPaymentScreenV2} from './BillPaymentScreenV2';

const money = (pesos: number) => ({amountE5: pesos * 100_000, currencyCode: 'MXN'});
const createBalance = (pesos: number) => ({
  amount: money(pesos),
  display: {displayValue: `$${pesos}.00`},
});

const power: Product = {
  uuid: 'power',
  title: 'Luz Serrana',
  supportedInputs: [{type: 'ACCOUNT_NUMBER', mask: '999 999', keyboardType: 'NUMERIC'}],
};
const bill: Bill = {uuid: 'bill', currencyCode: 'MXN', balance: createBalance(486)};
const partialBill: Bill = {...bill, supportsPartialPayment: true};
const plan: BillPaymentOption = {
  uuid: 'plan',
  title: 'By instalments',
  subtitle: '',
  tabInstallmentLabel: '4',
  installments: 4,
  isUpfrontPaymentRequired: false,
  isAutopayRequired: false,
};
const cardPlan: BillPaymentOption = {
  ...plan,
  uuid: 'card-plan',
  title: 'By card',
  isAutopayRequired: true,
  confirmationContainer: {
    description: 'We charge your card.',
    confirmationLabel: 'Agree',
    cancellationLabel: 'Another plan',
  },
};
const breakdown = [{label: 'Total', value: '$209.28'}];
const loanInfo = {loanUuid: 'loan', breakdown, schedule: [], notes: []};

const OPTIONS = 'bills/payment-options/bill';

beforeEach(() => {
  backEnd.open();
  backEnd.responses.bills = {body: bill};
  backEnd.responses['device/state'] = {};
  backEnd.responses[OPTIONS] = {body: {paymentOptions: [plan, cardPlan]}};
  backEnd.responses['billpay-loan'] = {body: {loanInfo}};
});

afterEach(() => jest.useRealTimers());

async function open(product: Product, prepare = (_: ReturnType<typeof createStore>) => {}) {
  const store = createSignedInStore();
  store.dispatch(setCards([{uuid: 'visa', brand: 'Visa', lastFourDigits: '4242'}]));
  store.dispatch(updateSelectedProduct(product));
  prepare(store);
  renderRoutes(store, [
    {name: 'Home'},
    {name: 'BillPayment', getComponent: () => BillPaymentScreenV2},
    {name: 'SelectPaymentMethodBillPay'},
    {name: 'SuccessBillPayLoan'},
  ]);
  await act(async () => void navigate({routeName: 'BillPayment'}));
  return store;
}

const press = (name: string | RegExp) =>
  act(async () => {
    fireEvent.click(screen.getByText(name));
  });
const type = (text: string) =>
  fireEvent.change(screen.getByRole('textbox'), {target: {value: text}});
const requestedAmounts = () =>
  backEnd.requests
    .filter(({path}) => path === OPTIONS)
    .map(({query}) => new URLSearchParams(query).get('amountE5'));
const getBodies = (path: string) =>
  backEnd.requests.filter(request => request.path === path).map(({body}) => body);

/** Opens a due bill from the bill-pay hub, even if the form shows another payment. */
function paySavedBill(
  {dispatch}: ReturnType<typeof createStore>,
  accountId: string,
  product = power,
) {
  const reminder = {uuid: 'r', accountId, billerProduct: {product}};
  dispatch(updateSelectedBillToPay({bill, billerProductToRemind: reminder} as never));
  dispatch(updateSelectedProduct(product));
  dispatch(gotCreateBillResponse({...bill}));
}

test('a bill from the bill-pay hub immediately shows its plans', async () => {
  const store = await open(power, created => paySavedBill(created, '123 456'));
  await screen.findByText('123 456');
  await screen.findByText('By instalments');
  expect(requestedAmounts()).toEqual(['48600000']);
  expect(backEnd.countRequestsTo('bills')).toBe(0);
  expect(store.getState().billPayHub.selectedBillToPay).toBeNull();

  // A second bill from the same biller replaces the first one.
  await act(async () => paySavedBill(store, '654 321'));
  screen.getByText('654 321');
  expect(screen.queryByText('123 456')).toBeNull();
});

test('a preset account number is submitted automatically', async () => {
  await open({...power, billPresetProperties: {accountNumber: '123456'}});
  await screen.findByText('$486.00');
  expect(getBodies('bills')).toMatchObject([
    {productUuid: 'power', accountId: '123 456', inputType: 'ACCOUNT_NUMBER'},
  ]);
});

test("a preset account number isn't submitted again after the user has changed it", async () => {
  const {supportedInputs} = power;
  const children = ['3 GB', '5 GB'].map(title => ({uuid: title, title, supportedInputs}));
  await open({...power, children, billPresetProperties: {accountNumber: '123456'}});
  await press('3 GB');
  fireEvent.click(screen.getAllByText('Change')[0] as HTMLElement);
  type('654321');
  fireEvent.click(screen.getByRole('button', {name: 'Select a product'}));
  await press('5 GB');
  expect(getBodies('bills')).toMatchObject([{productUuid: '3 GB', accountId: '123 456'}]);
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('654 321');
});

test('a negative balance is shown as the back end sends it', async () => {
  backEnd.responses.bills = {body: {...bill, balance: createBalance(-5)}};
  await open({...power, billPresetProperties: {accountNumber: '123456'}});
  await screen.findByText('-$5.00');
});

test.each([
  ['hidden if there is only one amount', {singleAvailableAmount: money(100)}, []],
  ['shown if the user has to choose one', {}, ['Amount']],
])('if the back end skips the choice of the amount, it is %s', async (_, amounts, titles) => {
  const availableAmounts = [createBalance(100)];
  const skipped = {...bill, availableAmounts, skipAvailableAmountSelection: true, ...amounts};
  await open(power, ({dispatch}) => dispatch(gotCreateBillResponse(skipped)));
  expect(screen.queryAllByText('Amount').map(({textContent}) => textContent)).toEqual(titles);
});

test('changing the account number clears the chosen amount and plan', async () => {
  backEnd.responses.bills = {body: partialBill};
  await open(power);
  type('123456');
  await press('Done');
  type('200');
  await press('Done');
  await press('By instalments');
  await screen.findByText('Summary');

  fireEvent.click(screen.getAllByText('Change')[0] as HTMLElement);
  expect(screen.queryByText('Summary')).toBeNull();
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('123 456');
  await press('Done');
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('$486.00');
  await press('Done');
  expect(requestedAmounts()).toEqual(['20000000', '48600000']);
});

const scannedPower: Product = {
  ...power,
  supportedInputs: [
    ...(power.supportedInputs ?? []),
    {type: 'BAR_CODE', mask: '999999999', keyboardType: 'NUMERIC'},
  ],
};

test('saved account numbers are formatted, whatever format they were saved in', async () => {
  const product = {...scannedPower, recentlyUsedAccountNumbers: ['654321', '654 321']};
  await open(product, store => paySavedBill(store, '123456', product));
  await screen.findByText('123 456');
  await press('Change');
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('123 456');
  await press('654 321');
  expect(getBodies('bills')).toMatchObject([{accountId: '654 321', inputType: 'ACCOUNT_NUMBER'}]);
});

test('the account field suggests numbers that the user has paid before', async () => {
  const {supportedInputs} = power;
  const children = [{uuid: 'package', title: '3 GB', supportedInputs}];
  await open({...power, children, recentlyUsedAccountNumbers: ['654321']});
  await press('3 GB');
  await press('654 321');
  expect(getBodies('bills')).toMatchObject([{productUuid: 'package', accountId: '654 321'}]);
});

test('a double tap on a suggested account number is reported once', async () => {
  const logEvent = jest.spyOn(attribution, 'logEvent');
  backEnd.responses.bills = {body: bill, delayMs: 50};
  await open({...power, recentlyUsedAccountNumbers: ['654321']});
  await press('654 321');
  await press('654 321');
  expect(logEvent).toHaveBeenCalledTimes(1);
});

test('changing a scanned barcode opens an empty field', async () => {
  await open(scannedPower, store => paySavedBill(store, '123456789', scannedPower));
  await screen.findByText('123456789');
  await press('Change');
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('');
});

test('a plan with conditions is chosen only after the user has agreed to them', async () => {
  const piece = {...bill, isQuantitySelectionAvailable: true};
  const store = await open(power, ({dispatch}) => dispatch(gotCreateBillResponse(piece)));
  await press('Done');
  await act(async () => void fireEvent.click(screen.getByRole('button', {name: 'One more'})));
  await press('By card');
  await press('Another plan');
  expect(getBodies('billpay-loan')).toEqual([]);
  await press('By card');
  await press('Agree');
  expect(getBodies('billpay-loan')).toMatchObject([
    {billUuid: 'bill', repaymentOptionUuid: 'card-plan', amount: money(486), quantity: 2},
  ]);
  expect(store.getState().repayment.selectedDebitCard?.uuid).toBe('visa');

  act(() => {
    store.dispatch(updateErrorMessage({message: 'No money on it', canRetry: false}));
  });
  screen.getByText('No money on it');
  await press('Change card');
  expect(screen.queryByText('No money on it')).toBeNull();
});

test('an error offers a retry, unless the back end has rejected the request', async () => {
  backEnd.responses.bills = {status: 400, body: {message: 'No such number'}};
  await open(power);
  type('123456');
  await press('Done');
  const field = screen.getByRole('textbox', {description: 'No such number'});
  expect(field.getAttribute('value')).toBe('123 456');

  backEnd.responses.bills = {body: bill};
  backEnd.responses[OPTIONS] = {status: 500};
  await press('Done');
  await press('Done');
  backEnd.responses[OPTIONS] = {body: {paymentOptions: [plan]}};
  await press('Try again');
  backEnd.responses['billpay-loan'] = {status: 400, body: {message: 'Paid already'}};
  await press('By instalments');
  screen.getByText('Paid already');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a purchase is reported only after the payment has succeeded', async () => {
  const logEvent = jest.spyOn(attribution, 'logEvent');
  const reports = () => logEvent.mock.calls.filter(([name]) => name !== 'begin_checkout');
  backEnd.responses.bills = {body: partialBill};
  await open(power);
  type('123456');
  await press('Done');
  type('200');
  await press('Done');
  await press('By instalments');
  backEnd.responses['billpay-loan'] = {status: 403, body: {message: 'Not now'}};
  await press('Confirm');
  screen.getByText('Not now');
  expect(reports()).toEqual([]);

  const confirmationReference = {reference: 'TV1'};
  backEnd.responses['billpay-loan'] = {body: {isFirstLoan: true, confirmationReference}};
  await press('Confirm');
  const data = {type: 'Bill Pay', screen: 'BillPaymentScreen', merchant: 'bill', value: '200'};
  expect(reports()).toEqual([
    ['PURCHASE', {value: 200, currency: 'MXN', data}],
    ['first_loan', {data: {loanUuid: 'loan', confirmationReference: 'TV1'}}],
  ]);
});
