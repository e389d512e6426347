import {act, fireEvent, screen} from '@testing-library/react';
import type {MerchantDetails, VirtualCard} from '#/api/types/inStore';
import type {PaymentOption} from '#/api/types/loanOffer';
import {getCurrentScreen, navigate, navigateBack} from '#/core/navigation';
import {analytics} from '#/platform/analytics';
import {hardwareBackButton} from '#/platform/hardwareBackButton';
import type {ScriptedPageProps} from '#/platform/ScriptedPage';
import {setCredentials} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {
  setCardPurchase,
  setExistingCardAmount,
  setMerchantDetails,
  setMerchantUuid,
  setOrderAmount,
  setPaymentOptions,
  setVirtualCard,
  updateMerchantDetails,
} from '../../ott/actions';
import {StartDirectIntegrationScreen} from './StartDirectIntegrationScreen';

const plan = {uuid: 'a', title: '4 payments'} as PaymentOption;
const SHOP_ADDRESS = 'https://shop.example';
const CHECKOUT_ADDRESS = `${SHOP_ADDRESS}/checkout?order=7#card`;
const IDENTITY_MESSAGE = '{"userUuid":"ana","token":"secret"}';

const mockHandle = {
  runScript: jest.fn(),
  goBack: jest.fn(),
  goForward: jest.fn(),
  reload: jest.fn(),
};
let mockProps: Required<ScriptedPageProps>;
jest.mock('#/platform/ScriptedPage', () => ({
  ScriptedPage(props: Required<ScriptedPageProps>) {
    mockProps = props;
    Object.assign(props.ref as object, {current: mockHandle});
    return null;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

async function openShop(deepLinkProductUrl?: string, urlRegex = '/checkout') {
  const store = createStore();
  store.dispatch(setCredentials({accessToken: 'secret', authAction: 'API'}));
  const experiments = [{key: 'webview_data_scraping', value: 'true'}];
  store.dispatch(gotBootstrapResponse({user: {uuid: 'ana'}, experiments}));
  store.dispatch(setMerchantUuid('shop'));
  const script = {urlRegex, injectedJS: 'readTotal()'};
  store.dispatch(
    updateMerchantDetails({
      merchantName: 'Shop',
      url: SHOP_ADDRESS,
      isOTT: true,
      mobileInjectionParameters: {
        ...script,
        webviewDataScrapingParameters: {
          orderParsingDetails: {urlRegex: '(', injectedJS: 'isNeverRun()'},
          userInfoParsingDetails: {urlRegex: '/address', injectedJS: 'readBuyer()'},
        },
      },
    }),
  );
  const initialParams = {title: '', deepLinkProductUrl};
  renderRoutes(store, [
    {name: 'IntegrationWebview', getComponent: () => StartDirectIntegrationScreen, initialParams},
    {name: 'OTTFlow'},
    {name: 'OTTCardDetails'},
  ]);
  await wait(500);
  return store;
}

const openPage = (address: string, isLoading = false) =>
  act(async () =>
    mockProps.onNavigate({address, isLoading, canGoBack: false, canGoForward: false}),
  );
const sendMessage = (message: unknown, sender = SHOP_ADDRESS) =>
  act(async () => mockProps.onMessage(JSON.stringify(message), sender));
const getScripts = (): string[] => mockHandle.runScript.mock.calls.map(([script]) => script);

/**
 * Runs all scripts on a page. Returns the messages that the page receives, with "total" for each script that
 * reads the total.
 */
function runScriptsOn(address: string): string[] {
  const received: string[] = [];
  const page = {dispatchEvent: ({data}: MessageEvent) => received.push(data)};
  const readTotal = () => received.push('total');
  for (const script of getScripts()) {
    new Function('location', 'document', 'readTotal', script)(new URL(address), page, readTotal);
  }
  return received;
}

test("the user's identity is only sent to the back end's own checkout pages", async () => {
  await openShop();
  await openPage('https://pago.tavu.example/order', true);
  for (const address of [
    'http://pago.tavu.example/order',
    'https://pago.tavu.example.thief.example/order',
    'https://pago.tavu.example@thief.example/order',
    'https://thief.example/?https://pago.tavu.example/',
  ]) {
    await openPage(address);
  }
  expect(getScripts()).toEqual([]);

  for (const page of ['a', 'b', 'c']) {
    await openPage(`https://pago.tavu.example/${page}`);
  }
  expect(runScriptsOn('https://pago.tavu.example')).toEqual([IDENTITY_MESSAGE, IDENTITY_MESSAGE]);
  // If another site has loaded by the time the scripts run, it receives nothing.
  expect(runScriptsOn('https://thief.example')).toEqual([]);
});

test("plans are requested once for each total in the merchant's checkout", async () => {
  const store = await openShop();
  const total = (price: unknown) => ({success: true, price});
  const getAmount = () => store.getState().ott.orderAmount;

  await openPage(`${SHOP_ADDRESS}/news`);
  await sendMessage(total('$9.00'));
  await openPage(CHECKOUT_ADDRESS);
  await sendMessage(total('$9.00'), 'https://advertisement.example');
  expect(getAmount()).toBe('');
  expect(runScriptsOn(CHECKOUT_ADDRESS)).toEqual(['total']);

  await sendMessage(total('$1,249.50'));
  await sendMessage(total('$1,249.50'));
  expect(getAmount()).toBe('124950');
  await sendMessage(total(300));
  expect(getAmount()).toBe('30000');
  expect(backEnd.countRequestsTo('checkout/ott/order')).toBe(2);
});

test.each([
  [
    "of another site with the checkout's path in its query",
    'https://offer.example/?back=/checkout',
  ],
  ['of another site with the same path', 'https://offer.example/checkout'],
  [
    "of another site whose host begins like the merchant's",
    'https://shop.example.offer.example/checkout',
  ],
  ['without HTTPS', 'http://shop.example/checkout'],
])('a page %s gets no script, and its messages are ignored', async (_, address) => {
  const store = await openShop();
  await openPage(SHOP_ADDRESS);
  await openPage(address);
  await sendMessage({success: true, price: '$9.00'}, address);
  expect(getScripts()).toEqual([]);
  expect(store.getState().ott.orderAmount).toBe('');
  expect(screen.queryByRole('button', {name: 'Pay with Tavu'})).toBeNull();
});

test.each([
  [
    'another domain of the merchant',
    '/checkout',
    'https://www.shop-mexico.example/home',
    'https://shop-mexico.example/checkout',
  ],
  [
    "a partner's website",
    '.*pay\\.partner\\.example/checkout',
    SHOP_ADDRESS,
    'https://pay.partner.example/checkout',
  ],
  [
    "a partner's website after another redirect",
    '^https?://(www\\.)?pay\\.partner\\.example/',
    'https://www.shop-mexico.example/home',
    'https://pay.partner.example/order/7',
  ],
])('the user can pay if the merchant redirects to %s', async (_, urlRegex, firstPage, checkout) => {
  await openShop(undefined, urlRegex);
  await openPage(firstPage);
  await openPage(checkout);
  await sendMessage({success: true, price: '$590.00'}, checkout);
  expect(runScriptsOn(checkout)).toEqual(['total']);
  expect(backEnd.countRequestsTo('checkout/ott/order')).toBe(1);
  screen.getByRole('button', {name: 'Pay with Tavu'});
});

const card = {cardNumber: '5200 8282 8282 8210', validDate: '12/29', cvv2: '737'} as VirtualCard;

const sendBasket = (name: string) => sendMessage({items: [{name, price: '590', quantity: '1'}]});

/** Buys an item for $590.00 with a one-time card, which a script fills into the page. */
async function buy(store: ReturnType<typeof createStore>, name: string, orderUuid: string) {
  await openPage(SHOP_ADDRESS);
  await openPage(CHECKOUT_ADDRESS);
  await sendBasket(name);
  await sendMessage({success: true, price: '$590.00'});
  fireEvent.click(screen.getByRole('button', {name: 'Pay with Tavu'}));
  act(() => {
    navigateBack();
    store.dispatch(setExistingCardAmount('59000'));
    store.dispatch(setCardPurchase({loanUuid: 'loan', orderUuid}));
    store.dispatch(setVirtualCard(card));
  });
  await sendMessage({success: true});
}

const isCardOffered = () => screen.queryByRole('button', {name: /8 2 1 0/}) !== null;

test('after the user has left the checkout, the card stays, but the order is no longer updated', async () => {
  await buy(await openShop(), 'Shoes', 'order');
  // Change the order while the user is still in the checkout.
  await sendBasket('Shoes in red');
  // This page may be the order's confirmation, but also the shop's terms.
  await openPage(`${SHOP_ADDRESS}/page`);
  expect(isCardOffered()).toBe(true);
  await openPage(CHECKOUT_ADDRESS);
  await sendBasket('Hat');
  expect(backEnd.countRequestsTo('purchase-details/order')).toBe(1);
  await sendMessage({success: true, price: '$590.00'});
  expect(isCardOffered()).toBe(true);
});

test('the items of an abandoned checkout are not sent with the next order', async () => {
  const store = await openShop();
  await openPage(SHOP_ADDRESS);
  await openPage(CHECKOUT_ADDRESS);
  await sendBasket('Shoes');
  await sendMessage({success: true, price: '$590.00'});
  await openPage(SHOP_ADDRESS);
  expect(store.getState().ott.scrapedOrderDetails).toBeNull();

  // Start another order with the same total.
  await openPage(CHECKOUT_ADDRESS);
  await sendBasket('Boots');
  await sendMessage({success: true, price: '$590.00'});
  const orders = backEnd.requests.filter(({path}) => path === 'checkout/ott/order');
  expect(orders.map(({body}) => JSON.stringify(body).match(/Shoes|Boots/)?.[0])).toEqual([
    'Shoes',
    'Boots',
  ]);
});

test("a card created before the checkout belongs to the checkout's order", async () => {
  const store = await openShop();
  await openPage(SHOP_ADDRESS);
  store.dispatch(setCardPurchase({loanUuid: 'loan', orderUuid: 'order'}));
  store.dispatch(setVirtualCard(card));
  await openPage(`${SHOP_ADDRESS}/basket`);
  await openPage(CHECKOUT_ADDRESS);
  await sendBasket('Shoes');
  expect(backEnd.countRequestsTo('purchase-details/order')).toBe(1);
});

test('a script does nothing if another page has loaded meanwhile', async () => {
  await openShop();
  await openPage(CHECKOUT_ADDRESS);
  expect(runScriptsOn('https://offer.example/checkout')).toEqual([]);
  expect(runScriptsOn(SHOP_ADDRESS)).toEqual([]);
  expect(runScriptsOn(CHECKOUT_ADDRESS)).toEqual(['total']);
});

test('a total that can no longer be read is cleared, but an amount that the user typed is kept', async () => {
  const store = await openShop();
  const getAmount = () => store.getState().ott.orderAmount;
  await openPage(CHECKOUT_ADDRESS);
  await sendMessage({success: true, price: '$590.00'});
  act(() => void store.dispatch(setPaymentOptions([plan])));
  await sendMessage({success: false});
  expect(store.getState().ott.paymentOptions).toEqual([]);

  await sendMessage({success: true, price: '$590.00'});
  expect(getAmount()).toBe('59000');
  act(() => void store.dispatch(setOrderAmount('600')));
  await sendMessage({success: false});
  expect(getAmount()).toBe('60000');
});

test.each([
  ['a total of $0.00', {success: true, price: '$0.00'}],
  ['the number 0', {success: true, price: 0}],
  ['a number that is too large', {success: true, price: '9'.repeat(400)}],
  ['an error', {success: false, error: 'No total'}],
])('the user can type the total if the page reports %s', async (_, message) => {
  await openShop();
  await openPage(CHECKOUT_ADDRESS);
  await sendMessage(message);
  await openPage(SHOP_ADDRESS);
  screen.getByText('Ready to pay? Create your Tavu card');
  expect(backEnd.countRequestsTo('checkout/ott/order')).toBe(0);
});

test("if the page can't run scripts, the user can type the total", async () => {
  await openShop();
  screen.getByText(/^Go to checkout/);
  await act(async () => mockProps.onLoadEnd(false));
  screen.getByText('Ready to pay? Create your Tavu card');
});

test("the valid messages from a merchant's pages are combined into the order's details", async () => {
  const store = await openShop();
  await openPage(`${SHOP_ADDRESS}/address`);
  await act(async () => {
    for (const message of [
      {items: [{name: 'Shoes', price: '199.90', quantity: '1'}]},
      {address: 'Reforma 180', userIdentifier: '7', userName: 'Ana', coupon: 'X'},
      {items: [null]},
      {items: 'Shoes'},
      null,
      [],
      'text',
    ]) {
      mockProps.onMessage(JSON.stringify(message), SHOP_ADDRESS);
    }
    mockProps.onMessage('{', SHOP_ADDRESS);
  });
  expect(store.getState().ott.scrapedOrderDetails).toEqual({
    items: [{name: 'Shoes', price: '199.90', quantity: '1'}],
    address: 'Reforma 180',
    userIdentifier: '7',
    userName: 'Ana',
    coupon: 'X',
  });
});

test('a page can open websites and other apps, but no files or scripts', async () => {
  await openShop();
  const addresses = [
    'https://bank.example/approve',
    'intent://pay#Intent;scheme=bank;end',
    'file:///data/data/co.tavu/databases/session',
    'content://contacts',
    'data:text/html,<script>steal()</script>',
    ' JavaScript:steal()',
    'about:blank',
    'https://shop.example/?next=meli',
  ];
  expect(addresses.filter(mockProps.mayOpen)).toEqual(addresses.slice(0, 2));
});

test("a link to a product opens the product's page only once", async () => {
  const product = `${SHOP_ADDRESS}/shoes?size="7"\\`;
  await openShop(product);
  await act(async () => mockProps.onLoadEnd(true));
  await act(async () => mockProps.onLoadEnd(true));
  const page = {href: ''};
  expect(getScripts()).toHaveLength(1);
  new Function('location', getScripts()[0] ?? '')(page);
  expect(page.href).toBe(product);
});

test.each(['https://thief.example/', 'http://shop.example/', 'javascript:steal()'])(
  "a link to %s only opens the merchant's first page",
  async address => {
    await openShop(address);
    await act(async () => mockProps.onLoadEnd(true));
    expect(getScripts()).toEqual([]);
  },
);

test('analytics events contain the addresses of pages without their queries', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  await openShop();
  await openPage(CHECKOUT_ADDRESS);
  const failure = {code: -6, description: 'Refused', address: CHECKOUT_ADDRESS};
  await act(async () => mockProps.onError(failure));
  const values = logEvent.mock.calls.map(([name, params]) => [name, params?.value]);
  expect(values).toEqual([
    ['ott_navigation', `${SHOP_ADDRESS}/checkout`],
    ['webview_error', `Refused : ${SHOP_ADDRESS}/checkout - -6`],
  ]);
});

test('a page that tries to open an unknown app is reloaded with another user agent', async () => {
  await openShop();
  const failure = {code: -10, description: 'Unknown', address: 'shop://pay'};
  await act(async () => mockProps.onError(failure));
  await act(async () => mockProps.onError(failure));
  expect(mockProps.userAgent).toContain('MSIE');
  expect(mockHandle.reload).toHaveBeenCalledTimes(1);
});

test('the error about a failed page disappears when the page has loaded', async () => {
  await openShop();
  const failure = {code: -2, description: 'ERR_NAME_NOT_RESOLVED', address: SHOP_ADDRESS};
  await act(async () => mockProps.onError(failure));
  screen.getByRole('alert');
  await act(async () => mockProps.onLoadEnd(true));
  expect(screen.queryByRole('alert')).toBeNull();
});

const merchantWithBlock = {existingLoanBlock: {title: 'Unfinished'}} as MerchantDetails;

test.each([
  ['no plans', [], 'OTTAmountEntry'],
  ['plans for the total', [setPaymentOptions([plan])], 'OTTPaymentSelection'],
  [
    'an unfinished purchase',
    [setPaymentOptions([plan]), setMerchantDetails(merchantWithBlock)],
    'OTTExistingLoanBlock',
  ],
])('with %s, the button to pay opens the right step', async (_, actions, step) => {
  const store = await openShop();
  await openPage(CHECKOUT_ADDRESS);
  act(() => actions.forEach(store.dispatch));
  await press('Pay with Tavu');
  expect(getCurrentScreen()).toMatchObject({name: 'OTTFlow', params: {screen: step}});
});

test("the phone's back button only controls the website while the website is the current screen", async () => {
  const listeners = new Set<() => boolean>();
  jest.spyOn(hardwareBackButton, 'subscribe').mockImplementation(listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  await openShop();
  await act(async () =>
    mockProps.onNavigate({
      address: SHOP_ADDRESS,
      isLoading: false,
      canGoBack: true,
      canGoForward: false,
    }),
  );
  expect([...listeners].map(goBack => goBack())).toEqual([true]);
  expect(mockHandle.goBack).toHaveBeenCalledTimes(1);
  act(() => void navigate({routeName: 'OTTFlow', params: {}}));
  await wait(500);
  expect(listeners.size).toBe(0);
});
