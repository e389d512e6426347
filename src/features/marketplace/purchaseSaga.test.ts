import type {PaymentOption} from '#/api/types/loanOffer';
import {hostToasts} from '#/core/toasts';
import {confirmedAddress, setAddress, updateAddress} from '#/features/addresses/actions';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {bootstrap, gotBootstrapResponse} from '#/session/bootstrap/actions';
import {pressInAlert, readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import * as actions from './actions';

const CART_PATH = 'commerce/store/carts/cart';
const ORDER_PATH = 'commerce/store/orders/cart/cart';
const LOAN_PATH = 'loan/in-app-bnpl';

const plan = (uuid: string) => ({uuid}) as PaymentOption;
const address = {
  addressedTo: 'Ana María López',
  street: 'Cenzontle',
  buildingNumber: '12',
  interiorNumber: '3 B',
  colony: 'Del Valle',
  city: 'Benito Juárez',
  state: 'Ciudad de México',
  postalCode: '03100',
  deliveryInstructions: 'Llamar antes',
  reference: 'Puerta verde',
};

const officeAddress = {
  uuid: 'office',
  addressedTo: 'Eva Luna',
  street: 'Quetzal',
  postalCode: '22010',
};

const loanInfo = {
  loanUuid: 'loan',
  breakdown: [
    {label: 'Monto', value: '$1,298.50'},
    {label: 'Total', value: '$1,400.00'},
  ],
  schedule: [
    {label: '15 de enero', value: '$700.00'},
    {label: '31 de enero', value: '$700.00'},
  ],
};

const cart = {
  id: 'cart',
  items: [{title: 'Lámpara', thumbnail: 'lampara.png'}, {title: 'Foco'}],
  subtotal: 129950,
  discount_total: 10000,
  shipping_total: 9900,
  shipping_tax_total: 0,
  tax_total: 0,
  total: 129850,
};

beforeEach(() => {
  jest.useFakeTimers();
  appNavigator.open('Home');
  backEnd.open();
  backEnd.responses = {
    'commerce/store/auth/tavu/token': {body: {access_token: 'token'}},
    'commerce/store/carts': {body: {cart}},
    [CART_PATH]: {body: {cart}},
    'commerce/store/shipping-options/cart': {body: {shipping_options: [{id: 'a'}, {id: 'b'}]}},
    [`${CART_PATH}/shipping-methods`]: {body: {}},
    [`${CART_PATH}/payment-sessions`]: {body: {}},
    [`${CART_PATH}/payment-session`]: {body: {}},
    [`${CART_PATH}/payment-sessions/tavu`]: {body: {}},
    [`${CART_PATH}/complete`]: {body: {data: {display_id: 71}}},
    [`${LOAN_PATH}/payment-options`]: {body: {paymentOptions: [plan('a'), plan('b')]}},
    [LOAN_PATH]: {body: {loanInfo, isMarketplaceWebSignupPath: false}},
    addresses: {body: {addresses: [], hasShippedBefore: false}},
  };
});

afterEach(() => {
  document.body.innerHTML = '';
  jest.useRealTimers();
});

const getPostRequestsTo = (expectedPath: string) =>
  backEnd.requests.filter(({method, path}) => method === 'POST' && path === expectedPath);
function signIn() {
  const store = createSignedInStore();
  store.dispatch(gotBootstrapResponse({userProfile: {displayName: 'Iker Luna'}} as never));
  return store;
}

function startCheckout() {
  const store = signIn();
  store.dispatch(actions.setCartId('cart'));
  store.dispatch(actions.setVariantId('variant'));
  store.dispatch(setAddress(address));
  return store;
}

async function reachCheckout() {
  const store = startCheckout();
  store.dispatch(actions.getPaymentOptions());
  await wait();
  return store;
}

test('the user can order a product, from creating the cart to the receipt', async () => {
  const store = signIn();
  store.dispatch(actions.createCartWithVariant({variantId: 'variant'}));
  await wait();
  expect(getPostRequestsTo('commerce/store/carts')[0]?.body).toEqual({
    items: [{variant_id: 'variant', quantity: 1}],
  });
  expect(appNavigator.opened).toEqual(['Addresses']);

  store.dispatch(setAddress(address));
  store.dispatch(actions.getPaymentOptions());
  await wait();
  expect(getPostRequestsTo(CART_PATH)[0]?.body).toEqual({
    shipping_address: {
      first_name: 'Ana',
      last_name: 'María López',
      address_1: '12 Cenzontle',
      address_2: '3 B',
      city: 'Benito Juárez',
      province: 'Del Valle',
      postal_code: '03100',
      country_code: 'mx',
      metadata: {instructions: 'Llamar antes', reference: 'Puerta verde'},
    },
  });
  expect(getPostRequestsTo(`${CART_PATH}/shipping-methods`)[0]?.body).toEqual({option_id: 'a'});
  expect(getPostRequestsTo(`${LOAN_PATH}/payment-options`)[0]?.body).toEqual({
    amount: {amountE5: 129850000, currencyCode: 'MXN'},
    cartId: 'cart',
  });
  expect(store.getState().marketplace).toMatchObject({
    isLoading: false,
    productDetails: {amount: 1298.5, name: 'Lámpara, Foco', imageUrl: 'lampara.png'},
    productTotalBreakdown: {subTotal: 129950, discountTotal: 10000, total: 129850},
  });
  expect(appNavigator.opened).toEqual(['Addresses', 'MarketplaceCheckout']);

  store.dispatch(actions.getCreateLoan(plan('a')));
  await wait();
  expect(getPostRequestsTo(`${CART_PATH}/payment-sessions/tavu`)[0]?.body).toEqual({
    data: {loan_uuid: 'loan'},
  });
  expect(store.getState().marketplace).toMatchObject({
    selectedPaymentOption: plan('a'),
    createLoanResponse: {loanInfo: {loanUuid: 'loan'}},
  });

  store.dispatch(actions.getConfirmLoan());
  store.dispatch(actions.getConfirmLoan());
  await wait();
  expect(getPostRequestsTo(`${CART_PATH}/complete`)).toHaveLength(1);
  expect(appNavigator).toMatchObject({
    screenName: 'MarketplaceSuccess',
    params: {orderDisplayId: 71},
  });
});

test.each([
  ['with a saved address', [{address: {street: 'Cenzontle'}}], 'MarketplaceCheckout', 'Iker'],
  ['without a saved address', [], 'Addresses', undefined],
])(
  'if the address screen is skipped, a user %s reaches the right screen',
  async (_, addresses, routeName, firstName) => {
    backEnd.responses.addresses = {body: {addresses, hasShippedBefore: false}};
    const store = signIn();
    store.dispatch(actions.createCartWithVariantSkipAddressScreen({variantId: 'variant'}));
    await wait();
    expect(appNavigator.opened).toEqual([routeName]);
    expect(getPostRequestsTo(CART_PATH)[0]?.body).toEqual(
      firstName &&
        expect.objectContaining({
          shipping_address: expect.objectContaining({first_name: firstName}),
        }),
    );
    expect(store.getState().marketplace.isLoading).toBe(false);
    expect(store.getState().address.isLoading).toBe(false);
  },
);

test.each([
  ['Addresses', []],
  ['MarketplaceProductPage', ['Addresses']],
])(
  'if nothing ships to the address, a toast appears, and the screen %s opens %j',
  async (name, opened) => {
    appNavigator.open(name);
    const showToast = jest.fn();
    const hideToast = jest.fn();
    hostToasts(showToast, hideToast);
    backEnd.responses['commerce/store/shipping-options/cart'] = {body: {shipping_options: []}};
    const store = await reachCheckout();
    expect(showToast).toHaveBeenCalledWith(
      expect.objectContaining({title: 'Sin opciones de envio'}),
    );
    expect(appNavigator.opened).toEqual(opened);
    expect(store.getState().marketplace.isLoading).toBe(false);
    expect(store.getState().address.isLoading).toBe(false);
    // The toast closes when the user leaves the screen, because it could cover a button on the next one.
    expect(hideToast).not.toHaveBeenCalled();
    appNavigator.goTo('MarketplaceProductPage');
    await wait();
    expect(hideToast).toHaveBeenCalledTimes(1);
  },
);

test('if the user chooses several plans during a request, only the last one gets a new loan', async () => {
  const store = await reachCheckout();
  backEnd.responses[LOAN_PATH] = {...backEnd.responses[LOAN_PATH], delayMs: 1000};
  for (const uuid of ['a', 'b', 'c']) {
    store.dispatch(actions.getCreateLoan(plan(uuid)));
  }
  await wait(1500);
  expect(store.getState().marketplace).toMatchObject({isLoading: true, createLoanResponse: null});
  await wait(1000);
  expect(
    getPostRequestsTo(LOAN_PATH).map(
      ({body}) => (body as {repaymentOptionUuid: string}).repaymentOptionUuid,
    ),
  ).toEqual(['a', 'c']);
  expect(store.getState().marketplace).toMatchObject({
    isLoading: false,
    selectedPaymentOption: plan('c'),
    createLoanResponse: {loanInfo: {loanUuid: 'loan'}},
  });
});

/** Makes the marketplace create another cart, with the same responses as the first. */
function mockNextCart() {
  for (const [path, response] of Object.entries(backEnd.responses)) {
    backEnd.responses[path.replace(/\/cart\b/, '/next')] = response;
  }
  backEnd.responses['commerce/store/carts'] = {body: {cart: {...cart, id: 'next'}}};
}

const NEXT_CART_PATH = 'commerce/store/carts/next';

async function expectOrderOfNextCart(store: ReturnType<typeof signIn>) {
  store.dispatch(actions.getConfirmLoan());
  await wait();
  expect(getPostRequestsTo(`${CART_PATH}/complete`)).toHaveLength(0);
  expect(getPostRequestsTo(`${NEXT_CART_PATH}/complete`)).toHaveLength(1);
}

test('if the user leaves during a change of address, the next address is for a new cart', async () => {
  const store = startCheckout();
  mockNextCart();
  backEnd.responses[CART_PATH] = {body: {cart}, delayMs: 7000};
  store.dispatch(actions.getPaymentOptions());
  await wait();
  appNavigator.goTo('Addresses');
  store.dispatch(setAddress(officeAddress));
  store.dispatch(actions.getPaymentOptions());
  await wait();
  expect(getPostRequestsTo(NEXT_CART_PATH)[0]?.body).toMatchObject({
    shipping_address: {first_name: 'Eva'},
  });
  store.dispatch(actions.getCreateLoan(plan('a')));
  await wait();
  await expectOrderOfNextCart(store);
  expect(appNavigator.params).toMatchObject({shippingAddress: officeAddress});
});

test('if a loan may still be linked to the cart, the next plan pays for a new cart', async () => {
  const [four, six] = ['4 payments', '6 payments'].map(tabInstallmentLabel => ({
    ...plan(tabInstallmentLabel),
    tabInstallmentLabel,
    title: 'No interest',
  }));
  const store = await reachCheckout();
  mockNextCart();
  backEnd.responses[`${CART_PATH}/payment-sessions/tavu`] = {status: 500};
  store.dispatch(actions.getCreateLoan(six as PaymentOption));
  await wait(10_000);
  const paymentOptions = [six, four].map(option => ({...option, uuid: `new ${option?.uuid}`}));
  backEnd.responses[`${LOAN_PATH}/payment-options`] = {body: {paymentOptions}};
  store.dispatch(actions.getCreateLoan(four as PaymentOption));
  await wait();
  expect(getPostRequestsTo(LOAN_PATH).at(-1)?.body).toMatchObject({
    cartId: 'next',
    repaymentOptionUuid: 'new 4 payments',
  });
  await expectOrderOfNextCart(store);
});

test('a loan that arrives after the user has left the checkout is ignored', async () => {
  const store = await reachCheckout();
  backEnd.responses[LOAN_PATH] = {...backEnd.responses[LOAN_PATH], delayMs: 1000};
  store.dispatch(actions.getCreateLoan(plan('a')));
  await wait(500);
  store.dispatch(actions.resetLoanDetails());
  await wait(1000);
  expect(store.getState().marketplace).toMatchObject({isLoading: false, createLoanResponse: null});
});

/** Confirms another shipping address on the screen that opens from the checkout. */
async function changeAddress(store: ReturnType<typeof signIn>) {
  store.dispatch(setAddress(officeAddress));
  store.dispatch(confirmedAddress({addressType: AddressType.MARKETPLACE, isInCheckout: true}));
  await wait();
}

test('after a change of address, the loan is for the new total', async () => {
  const store = await reachCheckout();
  backEnd.responses[CART_PATH] = {body: {cart: {...cart, shipping_total: 24900, total: 144850}}};
  backEnd.responses[`${LOAN_PATH}/payment-options`] = {body: {paymentOptions: [plan('c')]}};
  await changeAddress(store);
  expect(store.getState().marketplace).toMatchObject({
    shippingAddress: officeAddress,
    productTotalBreakdown: {shippingTotal: 24900, total: 144850},
    paymentOptions: [plan('c')],
  });
  expect(appNavigator.screenName).toBe('MarketplaceCheckout');

  store.dispatch(actions.getCreateLoan(plan('c')));
  await wait();
  expect(getPostRequestsTo(LOAN_PATH)[0]?.body).toMatchObject({amount: {amountE5: 144850000}});
  // After an edit, the address has to be confirmed again. Otherwise, the cart would be shipped to the old
  // address.
  store.dispatch(updateAddress({...officeAddress, street: 'Colibrí'}));
  expect(store.getState().marketplace.shippingAddress).toBeNull();
});

test.each([
  [
    'has no shipping options',
    'commerce/store/shipping-options/cart',
    {body: {shipping_options: []}},
  ],
  ['is rejected', CART_PATH, {status: 400, body: {}}],
  ['has no plans because of an error', `${LOAN_PATH}/payment-options`, {status: 500}],
])("an address that %s isn't used for the order", async (_, path, answer) => {
  const store = await reachCheckout();
  backEnd.responses[path] = answer;
  appNavigator.goTo('Addresses');
  await changeAddress(store);
  expect(store.getState().marketplace).toMatchObject({shippingAddress: null, isLoading: false});
  expect(appNavigator.opened).toEqual(['MarketplaceCheckout']);
});

test.each([
  [404, "can't buy it right now"],
  [401, 'Error'],
])('if a product is rejected with status %s, an alert contains "%s"', async (status, text) => {
  backEnd.responses['commerce/store/carts'] = {status, body: {}};
  const store = signIn();
  store.dispatch(actions.createCartWithVariant({variantId: 'variant'}));
  await wait();
  expect(readAlert()).toContain(text);
  expect(appNavigator.opened).toEqual([]);
});

test('the error about an unavailable product stays on its page until the next attempt', async () => {
  appNavigator.open('MarketplaceProductPage');
  backEnd.responses['commerce/store/carts'] = {status: 404, body: {}};
  const store = signIn();
  store.dispatch(actions.createCartWithVariant({variantId: 'variant'}));
  await wait();
  expect(store.getState().marketplace.errorMessage).toContain("can't buy it right now");
  expect(readAlert()).toBe('');
  store.dispatch(actions.createCartWithVariant({variantId: 'another'}));
  expect(store.getState().marketplace.errorMessage).toBe('');
});

test('no alert covers the screen for blocked accounts', async () => {
  backEnd.responses[`${LOAN_PATH}/payment-options`] = {status: 403, body: {fraud: true}};
  const store = await reachCheckout();
  expect(store.getState().fraud.shouldContactSupport).toBe(true);
  expect(readAlert()).toBe('');
});

test('no other address can be confirmed while the order is placed', async () => {
  const store = await reachCheckout();
  backEnd.responses[`${CART_PATH}/complete`] = {body: {data: {display_id: 71}}, delayMs: 1000};
  store.dispatch(actions.getConfirmLoan());
  await wait(500);
  expect(store.getState().address.isLoading).toBe(true);
  await wait(1000);
  expect(store.getState().address.isLoading).toBe(false);
});

test.each([
  ['is lost', {status: 500}],
  ['contains no number', {body: {data: {}}}],
])('the receipt opens even if the response to the order %s', async (_, answer) => {
  backEnd.responses[`${CART_PATH}/complete`] = answer;
  backEnd.responses[ORDER_PATH] = {body: {order: {}}};
  const store = await reachCheckout();
  store.dispatch(actions.getConfirmLoan());
  await wait(4000);
  expect(appNavigator.opened).toEqual(['MarketplaceCheckout', 'Home', 'MarketplaceSuccess']);
  expect(readAlert()).toBe('');
});

test('if the status response contains no order, the user has to check whether it was placed', async () => {
  backEnd.responses[`${CART_PATH}/complete`] = {status: 500};
  backEnd.responses[ORDER_PATH] = {body: {order: null}};
  const store = await reachCheckout();
  store.dispatch(actions.getConfirmLoan());
  await wait(10_000);
  expect(readAlert()).toContain("don't know yet");
  expect(appNavigator.opened).toEqual(['MarketplaceCheckout']);
  pressInAlert('Close');
  backEnd.responses['v2/bootstrap'] = {body: {}};
  await wait(4 * 60_000);
  store.dispatch(bootstrap());
  await wait(1000);
  expect(readAlert()).toContain('Check whether');
});

test("while an order is unconfirmed, the same product can't be ordered again", async () => {
  const store = signIn();
  const buy = async () => {
    document.body.innerHTML = '';
    store.dispatch(actions.createCartWithVariant({variantId: 'variant'}));
    await wait();
  };
  await buy();
  store.dispatch(setAddress(address));
  store.dispatch(actions.getPaymentOptions());
  await wait();
  backEnd.responses[`${CART_PATH}/complete`] = {status: 500};
  store.dispatch(actions.getConfirmLoan());
  await wait(10_000);
  expect(readAlert()).toMatch(/don't know yet.*Lámpara, Foco, \$1,298.50/);

  document.body.innerHTML = '';
  store.dispatch(actions.getCreateLoan(plan('b')));
  await wait();
  expect(readAlert()).toContain("don't know yet");
  expect(getPostRequestsTo(LOAN_PATH)).toHaveLength(0);
  await buy();
  expect(readAlert()).toContain("don't know yet");
  expect(getPostRequestsTo('commerce/store/carts')).toHaveLength(1);

  backEnd.responses[ORDER_PATH] = {body: {order: {}}};
  await buy();
  expect(readAlert()).toContain('It was made');
  expect(store.getState().marketplace.cartId).toBeNull();
  // The checkout is still open, but pressing its button doesn't order the cart again.
  store.dispatch(actions.getConfirmLoan());
  await wait();
  expect(appNavigator.screenName).toBe('Repayment');
  pressInAlert('Close');
  await wait();
  await buy();
  expect(readAlert()).toBe('');
  expect(getPostRequestsTo('commerce/store/carts')).toHaveLength(2);
});

test('if the user leaves the checkout, a toast or an alert shows the outcome of the order', async () => {
  const showToast = jest.fn();
  hostToasts(showToast);
  const store = await reachCheckout();
  backEnd.responses[`${CART_PATH}/complete`] = {body: {data: {display_id: 71}}, delayMs: 1000};
  store.dispatch(actions.getConfirmLoan());
  appNavigator.goTo('MarketplaceProductPage');
  await wait(1500);
  expect(appNavigator.opened).toEqual(['MarketplaceCheckout']);
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({text: 'Lámpara, Foco, $1,298.50'}),
  );
  expect(store.getState().marketplace.cartId).toBeNull();

  store.dispatch(actions.setCartId('cart'));
  backEnd.responses[`${CART_PATH}/complete`] = {status: 409, body: {}, delayMs: 1000};
  store.dispatch(actions.getConfirmLoan());
  appNavigator.goTo('Home');
  await wait(1500);
  expect(readAlert()).toContain("We couldn't place your order");
  expect(store.getState().marketplace.errorMessage).toBe('');
});

test.each([
  ['an order', {body: {data: {display_id: 71}}}],
  ['an order whose response was lost', {status: 500}],
])('the receipt opens even if the user goes back to the addresses during %s', async (_, answer) => {
  const store = await reachCheckout();
  backEnd.responses[`${CART_PATH}/complete`] = {...answer, delayMs: 1000};
  backEnd.responses[ORDER_PATH] = {body: {order: {}}};
  store.dispatch(actions.getConfirmLoan());
  appNavigator.goTo('Addresses', {addressType: AddressType.MARKETPLACE});
  await wait(10_000);
  expect(appNavigator.opened).toEqual(['MarketplaceCheckout', 'Home', 'MarketplaceSuccess']);
});

test('an order that is declined shows an error, and can be placed again', async () => {
  const store = await reachCheckout();
  backEnd.responses[`${CART_PATH}/complete`] = {status: 409, body: {}};
  store.dispatch(actions.getConfirmLoan());
  await wait(7000);
  expect(store.getState().marketplace.errorMessage).toContain("We couldn't place your order");
  expect(appNavigator.opened).toEqual(['MarketplaceCheckout']);
  expect(store.getState().marketplace.isLoading).toBe(false);

  backEnd.responses[`${CART_PATH}/complete`] = {body: {data: {display_id: 72}}};
  store.dispatch(actions.getConfirmLoan());
  await wait();
  expect(appNavigator.opened).toContain('MarketplaceSuccess');
});
