import {act, screen} from '@testing-library/react';
import type {PaymentOption} from '#/api/types/loanOffer';
import {getCurrentScreen, navigateBack} from '#/core/navigation';
import {analytics} from '#/platform/analytics';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from '../actions';
import {MarketPlaceFinancing} from './MarketPlaceFinancing';
import {MarketplaceSuccessScreen} from './MarketplaceSuccessScreen';

const CART_PATH = 'commerce/store/carts/cart';
const LOAN_PATH = 'loan/in-app-bnpl';
const plans = ['2 payments', '4 payments'].map(title => ({uuid: title, title}) as PaymentOption);
const breakdown = {
  subTotal: 50000,
  discountTotal: 5000,
  shippingTotal: 9900,
  taxTotal: 0,
  shippingTaxtTotal: 0,
  total: 54900,
};
const loanInfo = {loanUuid: 'loan', breakdown: [], schedule: [], notes: []};

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses = {
    'commerce/store/auth/tavu/token': {body: {access_token: 'token'}},
    [CART_PATH]: {body: {}},
    [`${CART_PATH}/payment-sessions/tavu`]: {body: {}},
    [`${CART_PATH}/complete`]: {body: {data: {display_id: 71}}, delayMs: 1000},
    [LOAN_PATH]: {body: {loanInfo, isMarketplaceWebSignupPath: false}},
  };
});
afterEach(() => jest.useRealTimers());

const ORDER_BUTTON = 'Complete order';

async function openCheckout(experiments: {key: string; value: string}[] = []) {
  const store = createSignedInStore();
  store.dispatch(gotBootstrapResponse({user: {uuid: 'ana'}, experiments}));
  const discounts = [{rule: {type: 'fixed' as const, value: 5000}}];
  store.dispatch(
    actions.setSelectedProduct({uuid: 'lamp', name: 'Lamp', url: '', price: 500, discounts}),
  );
  store.dispatch(actions.setCartId('cart'));
  store.dispatch(actions.setVariantId('variant'));
  store.dispatch(actions.setProductDetails({amount: 549, name: 'Lamp'}));
  store.dispatch(actions.setProductTotalBreakdown(breakdown));
  store.dispatch(actions.setPaymentOptions(plans));
  store.dispatch(actions.setShippingAddress({uuid: 'home', addressedTo: 'Ana López'}));
  renderRoutes(store, [
    {name: 'MarketplaceCheckout', getComponent: () => MarketPlaceFinancing},
    {name: 'Home'},
    {name: 'Repayment'},
    {name: 'Addresses'},
    {name: 'InterventionEntry'},
    {name: 'MarketplaceSuccess', getComponent: () => MarketplaceSuccessScreen},
  ]);
  await wait(500);
  return store;
}

const isEnabled = (name: string) =>
  screen.getByRole('button', {name}).getAttribute('aria-disabled') !== 'true';

test('an order is placed with the chosen plan, and reported to analytics', async () => {
  await openCheckout();
  expect(isEnabled(ORDER_BUTTON)).toBe(false);
  await press(/4 payments/, 'radio');
  const logEvent = jest.spyOn(analytics, 'logEvent');
  await press(ORDER_BUTTON);
  // The user can't choose another plan while the order is being placed.
  await press(/2 payments/, 'radio');
  await wait(1500);
  expect(backEnd.countRequestsTo(LOAN_PATH)).toBe(1);
  screen.getByText('Thank you! Your order has been placed.');
  expect(logEvent).toHaveBeenCalledWith(
    'purchase',
    expect.objectContaining({value: 450, transaction_id: '71', shipping: 9900, tax: 0}),
  );
});

test('a failed request for a loan can be retried, and a rejected plan is deselected', async () => {
  const loan = backEnd.responses[LOAN_PATH];
  backEnd.responses[LOAN_PATH] = {status: 500};
  await openCheckout();
  await press(/4 payments/, 'radio');
  backEnd.responses[LOAN_PATH] = {status: 400, body: {message: 'Too dear'}};
  await press('Try again');
  screen.getByText('Too dear');
  expect(screen.queryByRole('radio', {checked: true})).toBeNull();
  expect(isEnabled(ORDER_BUTTON)).toBe(false);
  backEnd.responses[LOAN_PATH] = loan ?? {};
  await press(/2 payments/, 'radio');
  screen.getByText('Ana López');
  expect(isEnabled(ORDER_BUTTON)).toBe(true);
});

test('if the outcome of an order is unknown, the user can place the order again', async () => {
  backEnd.responses[`${CART_PATH}/complete`] = {status: 503};
  await openCheckout();
  await press(/4 payments/, 'radio');
  await press(ORDER_BUTTON);
  await wait(15_000);
  screen.getByText(/made only once/);
  backEnd.responses[`${CART_PATH}/complete`] = {body: {data: {display_id: 71}}};
  await press(ORDER_BUTTON);
  screen.getByText('Thank you! Your order has been placed.');
});

test("an address that the user hasn't chosen must be confirmed before ordering", async () => {
  await openCheckout([{key: 'skip_address_entry_screen', value: 'true'}]);
  await press(/4 payments/, 'radio');
  expect(isEnabled(ORDER_BUTTON)).toBe(false);
  await press(/Ana López/, 'checkbox');
  expect(isEnabled(ORDER_BUTTON)).toBe(true);

  await press('Update');
  expect(getCurrentScreen()).toMatchObject({name: 'Addresses', params: {isInCheckout: true}});
  act(() => void navigateBack());
  await wait(500);
  expect(screen.queryByText('Ana López')).toBeNull();
  await press(/4 payments/, 'radio');
  expect(isEnabled(ORDER_BUTTON)).toBe(false);
});

test('without an address, the user has to choose one before they can order', async () => {
  const {dispatch} = await openCheckout();
  act(() => void dispatch(actions.setShippingAddress(null)));
  expect(screen.queryByRole('radio')).toBeNull();
  await press('Choose an address');
  expect(getCurrentScreen()).toMatchObject({name: 'Addresses', params: {isInCheckout: true}});

  act(() => {
    dispatch(actions.setShippingAddress({addressedTo: 'Ana López'}));
    navigateBack();
  });
  await wait(500);
  expect(screen.getAllByRole('radio')).toHaveLength(2);
});

test("users who have to verify their identity first can't order", async () => {
  backEnd.responses[LOAN_PATH] = {body: {loanInfo, isMarketplaceWebSignupPath: true}};
  await openCheckout();
  await press(/4 payments/, 'radio');
  await press('Verify your identity');
  expect(getCurrentScreen()?.name).toBe('InterventionEntry');
  expect(backEnd.countRequestsTo(`${CART_PATH}/complete`)).toBe(0);
});
