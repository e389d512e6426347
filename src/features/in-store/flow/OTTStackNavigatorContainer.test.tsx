import {act, fireEvent, screen} from '@testing-library/react';
import type {LoanInfo, PaymentOption} from '#/api/types/loanOffer';
import {getOTTHeader} from '#/components/headers/screenOptions';
import {navigateBack, type RouteName} from '#/core/navigation';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore, type createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {
  createCheckoutWithPresetamount,
  setLoanInfo,
  setMerchantUuid,
  setOrderAmount,
  setPaymentOptions,
} from '../ott/actions';
import {OTTStackNavigatorContainer} from './OTTStackNavigatorContainer';

const plan = {uuid: 'a', title: '4 payments', subtitle: '', tabInstallmentLabel: '4'};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

function signIn() {
  const store = createSignedInStore();
  store.dispatch(setMerchantUuid('shop'));
  return store;
}

async function open(store: ReturnType<typeof createStore>, routeName: RouteName, inStore = true) {
  const initialParams = {screen: routeName, title: 'Shop x Tavu', params: {inStore}};
  const getComponent = () => OTTStackNavigatorContainer;
  renderRoutes(store, [{name: 'OTTFlow', getComponent, initialParams, options: getOTTHeader}]);
  await wait(500);
}

const isEnabled = (name: string) =>
  screen.getByRole('button', {name}).getAttribute('aria-disabled') !== 'true';

test('the button to continue is only enabled for amounts above zero', async () => {
  await open(signIn(), 'OTTAmountEntry');
  const enter = (value: string) => {
    fireEvent.change(screen.getByRole('textbox'), {target: {value}});
    return isEnabled('Continue');
  };
  expect(['0.5', '0', '0.004', '1,250', '', 'abc'].filter(enter)).toEqual(['0.5', '1,250']);

  const field = screen.getByRole('textbox') as HTMLInputElement;
  enter('1,500');
  fireEvent.blur(field);
  expect(field.value).toBe('1500.00');
});

test('plans are only shown for the amount that they were requested for', async () => {
  const store = signIn();
  store.dispatch(setOrderAmount('500'));
  store.dispatch(setPaymentOptions([plan as PaymentOption]));
  await open(store, 'OTTPaymentSelection');
  expect(isEnabled('Continue')).toBe(false);
  fireEvent.click(screen.getByRole('radio'));
  expect(isEnabled('Continue')).toBe(true);

  await press(/^Edit/);
  const field = screen.getByRole('textbox') as HTMLInputElement;
  expect(field.value).toBe('500.00');
  fireEvent.change(field, {target: {value: '8'}});
  act(() => void navigateBack());
  await wait(500);
  // An amount that was typed but not confirmed doesn't replace the order's amount.
  expect(store.getState().ott.orderAmount).toBe('50000');
  screen.getByRole('radio');

  await press(/^Edit/);
  fireEvent.change(screen.getByRole('textbox'), {target: {value: '800'}});
  await press('Continue');
  act(() => void navigateBack());
  await wait(500);
  expect(screen.queryByRole('radio')).toBeNull();
  screen.getByText('Confirm the amount again or try another one');
  expect(isEnabled('Continue')).toBe(false);
});

test("the amount entry shows why there are no plans for the total on the merchant's page", async () => {
  backEnd.responses['checkout/ott/order'] = {status: 400, body: {message: 'Above your credit'}};
  const store = signIn();
  store.dispatch(createCheckoutWithPresetamount('$9,000.00'));
  await open(store, 'OTTAmountEntry');
  screen.getByText('Above your credit');
  act(() => void store.dispatch(setOrderAmount('500')));
  expect(screen.queryByText('Above your credit')).toBeNull();
});

test('the amount of a purchase can not be changed while its plans load', async () => {
  backEnd.responses['checkout/ott/order'] = {body: {checkoutToken: 'token'}, delayMs: 1000};
  backEnd.responses['v2/order/payment-options/token'] = {
    body: {isApproved: true, paymentOptions: [plan]},
  };
  await open(signIn(), 'OTTAmountEntry');
  const field = screen.getByRole('textbox') as HTMLInputElement;
  fireEvent.change(field, {target: {value: '50'}});
  await press('Continue');
  fireEvent.change(field, {target: {value: '500'}});
  expect(field.value).toBe('50');
  await wait(2000);
  screen.getByRole('radio');
});

const loan = {loanUuid: 'loan', breakdown: [], schedule: [], notes: []} as unknown as LoanInfo;

test("if a signed loan's card can't be created, the button offers to get the card", async () => {
  const store = signIn();
  backEnd.responses['bnpl-order-loan'] = {status: 204};
  backEnd.responses['virtual-card/create'] = {status: 400, body: {message: 'Not now'}};
  store.dispatch(setOrderAmount('333'));
  store.dispatch(setLoanInfo(loan));
  await open(store, 'OTTLoanConfirmation', false);
  await press('Continue');
  screen.getByText('Not now');
  screen.getByRole('button', {name: 'Get my card'});
});
