import {act, fireEvent, render, screen, within} from '@testing-library/react';
import type {ReactNode} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {removeFromPaymentMethods, setPaymentHeader} from '#/credit/actions';
import {analytics} from '#/platform/analytics';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {MakePaymentScreenSingleOption} from './MakePaymentScreenSingleOption';
import {MakeSpeiPaymentScreen} from './MakeSpeiPaymentScreen';

const logEvent = jest.spyOn(analytics, 'logEvent');

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};
const money = (pesos: number) => ({amount: {amountE5: pesos * 100_000, currencyCode: 'MXN'}});
const visa = {uuid: 'visa', brand: 'Visa', lastFourDigits: '4242'};

/**
 * The expected idempotency key for each amount in pesos. The app derives the keys from the amount and the
 * card.
 */
const KEYS: Record<number, string> = {
  1245: '7f94-21b1-0000-0000-000000000000',
  3000: '350c-9ff4-0000-0000-000000000000',
  150: '5ee4-889b-0000-0000-000000000000',
};

const press = (name: string | RegExp) => fireEvent.click(screen.getByText(name));
const getField = () => screen.getByRole('textbox');
const type = (text: string) => fireEvent.change(getField(), {target: {value: text}});
const getChoices = () => within(screen.getByRole('radiogroup', {name: 'Payment amount'}));
const getPayButton = () => screen.getByRole<HTMLButtonElement>('button', {name: /^Pay \$/});

const path = (name: string) => `v2/app/repayment/${name}`;
const header = {
  notice: {amountValueDisplayable: money(1245)},
  totalDue: money(3000),
  speiRepaymentDetails: {clabe: '646180155123400101', bank: 'STP'},
  cards: [visa],
  validPaymentOptions: ['spei', 'card'],
};

const renderScreen = (element: ReactNode, store: ReturnType<typeof createSignedInStore>) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>{element}</Provider>
    </SafeAreaProvider>,
  );

async function open({
  interventionState = null as object | null,
  isOverdue = false,
  hasNextPayment = true,
} = {}) {
  const store = createSignedInStore();
  store.dispatch(gotBootstrapResponse({interventionState} as never));
  Object.assign(backEnd.responses, {
    [path('active-and-authorized-loans')]: {body: {upcomingLoans: []}},
    [path('past-payments')]: {body: {pastPayments: []}},
    [path('upcoming-payments')]: {body: {payments: [{isOverdue}], repaymentOptions: []}},
    [path('make-payment-details')]: {body: hasNextPayment ? header : {...header, notice: null}},
  });
  renderScreen(<MakePaymentScreenSingleOption />, store);
  fireEvent.click(await screen.findByText('Pay with debit card'));
  return store;
}

beforeEach(() => {
  backEnd.open();
  logEvent.mockClear();
});

const openOther = () => press('Other amount');

test.each([
  ['the suggested amount', {}, [], 1245, 'upcoming', ''],
  ['an overdue payment', {isOverdue: true}, [], 1245, 'upcoming', ''],
  ['the suggested amount of a restricted user', {interventionState: {}}, [], 1245, 'remaining', ''],
  ['the whole debt', {}, [() => press('Total balance')], 3000, 'remaining', ''],
  ['the whole debt without a next payment', {hasNextPayment: false}, [], 3000, 'remaining', ''],
  [
    'the suggested amount while the field for another amount is empty',
    {},
    [openOther],
    1245,
    'upcoming',
    '',
  ],
  ['another amount', {}, [openOther, () => type('150')], 150, 'other', '150.00'],
  [
    'the suggested amount after typing another one',
    {},
    [openOther, () => type('150'), () => press('Upcoming payment')],
    1245,
    'upcoming',
    '150.00',
  ],
])('the card is charged with %s', async (_, user, steps, pesos, kind, typed) => {
  await open(user);
  for (const step of steps) {
    step();
  }
  expect(getPayButton().disabled).toBe(true);
  press('Visa *4242');
  const amount = `$${pesos.toLocaleString('en')}`;
  const selected = getChoices().queryByRole('radio', {checked: true});
  expect(selected?.textContent ?? getField().getAttribute('value')).toContain(amount);
  expect(getPayButton().textContent).toBe(`Pay ${amount}.00`);
  await act(async () => getPayButton().click());
  const payments = backEnd.requests.filter(({path}) => path === 'cards/make-payment');
  expect(payments.map(({body}) => body)).toMatchObject([
    {cardUuid: 'visa', ...money(pesos), idempotencyKey: KEYS[pesos]},
  ]);
  expect(logEvent).toHaveBeenCalledWith(`repayment_amount_${kind}`, {amount: typed});
});

test('the pay button is disabled without an amount or a card, but not above the debt', async () => {
  const store = await open();
  press('Visa *4242');
  openOther();
  type('0.001');
  expect(getPayButton().disabled).toBe(true);
  type('3000.01');
  expect(getPayButton().disabled).toBe(false);
  act(() => {
    store.dispatch(removeFromPaymentMethods('visa'));
  });
  expect(getPayButton().disabled).toBe(true);
});

test('the form follows the debt while it is open, but not while a payment is pending', async () => {
  const store = await open();
  press('Visa *4242');
  const owe = (pesos: number) =>
    act(() => {
      store.dispatch(setPaymentHeader({...header, notice: null, totalDue: money(pesos)} as never));
    });
  owe(2000);
  expect(getPayButton().textContent).toBe('Pay $2,000.00');
  backEnd.responses['cards/make-payment'] = {delayMs: 1000};
  await act(async () => getPayButton().click());
  owe(0);
  expect(getPayButton().textContent).toBe('Pay $2,000.00');
  expect(backEnd.requests.find(({path}) => path === 'cards/make-payment')?.body).toMatchObject(
    money(2000),
  );
});

test('changing the payment method focuses the heading of the new method', async () => {
  await open();
  expect(document.activeElement).toBe(screen.getByRole('heading', {name: 'Debit card'}));
  press('Pay with SPEI transfer');
  expect(document.activeElement).toBe(screen.getByRole('heading', {name: 'SPEI transfer'}));
});

test('the receipt of a transfer names its amount, even if the transfer has already lowered the debt', () => {
  appNavigator.open('SpeiTransfer');
  const store = createSignedInStore();
  store.dispatch(setPaymentHeader(header as never));
  renderScreen(<MakeSpeiPaymentScreen />, store);
  act(() => {
    store.dispatch(setPaymentHeader({...header, notice: null, totalDue: money(0)} as never));
  });
  press('Done');
  expect(appNavigator.params).toEqual({amountE5: money(1245).amount.amountE5});
});
