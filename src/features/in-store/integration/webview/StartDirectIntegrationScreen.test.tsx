import {NavigationContainer, StackActions} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import type {MerchantDetails, VirtualCard} from '#/api/types/inStore';
import type {PaymentOption} from '#/api/types/loanOffer';
import {getCurrentScreen, navigate, navigateBack, navigationRef} from '#/core/navigation';
import {hostToasts, type Toast} from '#/core/toasts';
import {setPendingOperation} from '#/credit/pending-operations/actions';
import {analytics} from '#/platform/analytics';
import {hardwareBackButton} from '#/platform/hardwareBackButton';
import type {ScriptedPageProps} from '#/platform/ScriptedPage';
import {setCredentials} from '#/session/auth/actions';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {createStore} from '#/testing/store';
import {
  setCardPurchase,
  setExistingCardAmount,
  setIsFetchingPlans,
  setLoanInfo,
  setMerchantDetails,
  setMerchantUuid,
  setOrderAmount,
  setPaymentOptions,
  setVirtualCard,
  updateMerchantDetails,
} from '../../ott/actions';
import {MADE_CARD} from '../../ott/openCards';
import {StartDirectIntegrationScreen} from './StartDirectIntegrationScreen';

const plan = {uuid: 'a', title: '4 payments'} as PaymentOption;
const SHOP = 'https://shop.example';
const CHECKOUT = `${SHOP}/checkout?order=7#card`;
const IDENTITY = '{"userUuid":"ana","token":"secret"}';

const mockHandle = {
  runScript: jest.fn(),
  goBack: jest.fn(),
  goForward: jest.fn(),
  reload: jest.fn(),
};
let mockProps: ScriptedPageProps;
jest.mock('#/platform/ScriptedPage', () => ({
  ScriptedPage(props: ScriptedPageProps) {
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

const Stack = createStackNavigator();
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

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
      url: SHOP,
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
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="IntegrationWebview">
            {() => (
              <StartDirectIntegrationScreen route={{params: {title: '', deepLinkProductUrl}}} />
            )}
          </Stack.Screen>
          <Stack.Screen component={() => null} name="OTTFlow" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  return store;
}

const show = (address: string, isLoading = false) =>
  act(async () =>
    mockProps.onNavigate({address, isLoading, canGoBack: false, canGoForward: false}),
  );
const say = (message: unknown, sender = SHOP) =>
  act(async () => mockProps.onMessage(JSON.stringify(message), sender));
const scripts = (): string[] => mockHandle.runScript.mock.calls.map(([script]) => script);

/** The messages that a page receives when all scripts arrive in it, and the totals they read. */
function hear(address: string): string[] {
  const heard: string[] = [];
  const page = {dispatchEvent: ({data}: MessageEvent) => heard.push(data)};
  const readTotal = () => heard.push('total');
  for (const script of scripts()) {
    new Function('location', 'document', 'readTotal', script)(new URL(address), page, readTotal);
  }
  return heard;
}

test('only the finished checkout page of the back end learns who is signed in, twice at most', async () => {
  await openShop();
  await show('https://pago.tavu.example/order', true);
  for (const address of [
    'http://pago.tavu.example/order',
    'https://pago.tavu.example.thief.example/order',
    'https://pago.tavu.example@thief.example/order',
    'https://thief.example/?https://pago.tavu.example/',
  ]) {
    await show(address);
  }
  expect(scripts()).toEqual([]);

  for (const page of ['a', 'b', 'c']) {
    await show(`https://pago.tavu.example/${page}`);
  }
  expect(hear('https://pago.tavu.example')).toEqual([IDENTITY, IDENTITY]);
  // Another page may have loaded before the message arrives.
  expect(hear('https://thief.example')).toEqual([]);
});

test('a total counts once, and only from the checkout of the merchant', async () => {
  const store = await openShop();
  const total = (price: unknown) => ({success: true, price});
  const getAmount = () => store.getState().ott.orderAmount;

  await show(`${SHOP}/news`);
  await say(total('$9.00'));
  await show(CHECKOUT);
  await say(total('$9.00'), 'https://advertisement.example');
  expect(getAmount()).toBe('');
  expect(hear(CHECKOUT)).toEqual(['total']);

  await say(total('$1,249.50'));
  await say(total('$1,249.50'));
  expect(getAmount()).toBe('124950');
  await say(total(300));
  expect(getAmount()).toBe('30000');
  expect(backEnd.countOf('checkout/ott/order')).toBe(2);
});

test.each([
  ['behind a question mark', 'https://offer.example/?back=/checkout'],
  ['with the same path', 'https://offer.example/checkout'],
  ['whose name begins like the shop', 'https://shop.example.offer.example/checkout'],
  ['on an unsafe connection', 'http://shop.example/checkout'],
])('a stranger %s gets no script, is not heard, and is named', async (_, address) => {
  const store = await openShop();
  await show(SHOP);
  screen.getByRole('heading', {name: 'Shop'});
  await show(address);
  await say({success: true, price: '$9.00'}, address);
  expect(scripts()).toEqual([]);
  expect(store.getState().ott.orderAmount).toBe('');
  expect(screen.queryByRole('button', {name: 'Pay with Tavu'})).toBeNull();
  screen.getByRole('heading', {name: new URL(address).host});
});

test.each([
  [
    'its other domain',
    '/checkout',
    'https://www.shop-mexico.example/home',
    'https://shop-mexico.example/checkout',
  ],
  ['a partner', '.*pay\\.partner\\.example/checkout', SHOP, 'https://pay.partner.example/checkout'],
  [
    'a partner after its own redirect',
    '^https?://(www\\.)?pay\\.partner\\.example/',
    'https://www.shop-mexico.example/home',
    'https://pay.partner.example/order/7',
  ],
])('people can pay where the shop leads to %s', async (_, urlRegex, firstPage, checkout) => {
  await openShop(undefined, urlRegex);
  await show(firstPage);
  await show(checkout);
  await say({success: true, price: '$590.00'}, checkout);
  expect(hear(checkout)).toEqual(['total']);
  expect(backEnd.countOf('checkout/ott/order')).toBe(1);
  screen.getByRole('button', {name: 'Pay with Tavu'});
});

const card = {cardNumber: '5200 8282 8282 8210', validDate: '12/29', cvv2: '737'} as VirtualCard;

const readBasket = (name: string) => say({items: [{name, price: '590', quantity: '1'}]});

/** Puts something for $590.00 into the basket, gets a card for it, and has that filled in. */
async function buy(store: ReturnType<typeof createStore>, name: string, orderUuid: string) {
  await show(SHOP);
  await show(CHECKOUT);
  await readBasket(name);
  await say({success: true, price: '$590.00'});
  fireEvent.click(screen.getByRole('button', {name: 'Pay with Tavu'}));
  act(() => {
    navigateBack();
    store.dispatch(setExistingCardAmount('59000'));
    store.dispatch(setCardPurchase({loanUuid: 'loan', orderUuid}));
    store.dispatch(setVirtualCard(card));
  });
  await say({success: true});
}

const closeShop = async () => act(() => navigationRef.dispatch(StackActions.replace('OTTFlow')));

test.each([
  ['until the page changes', () => show(`${SHOP}/shoes`), undefined],
  ['also to who closes the shop in that moment', closeShop, expect.stringMatching('Total')],
])('what a purchase comes to is told with its card, %s', async (_, leave, text) => {
  let told: Toast | undefined;
  const stop = hostToasts(
    toast => {
      told = toast;
    },
    only => {
      told = told === only ? undefined : told;
    },
  );
  const store = await openShop();
  const breakdown = [{label: 'Total', value: '$613.60'}];
  act(() => {
    store.dispatch(setLoanInfo({loanUuid: 'loan', breakdown, schedule: [], notes: []}));
  });
  await buy(store, 'Shoes', 'first');
  expect(told?.text).toMatch('Total: $613.60');
  await leave();
  await settle();
  expect(told?.text).toEqual(text);
  stop();
});

const isCardOffered = () => screen.queryByRole('button', {name: /8 2 1 0/}) !== null;

test('a paid order is left alone, and its card makes room for the next', async () => {
  const store = await openShop();
  for (const [orderUuid, name] of [
    ['first', 'Shoes'],
    ['second', 'Boots'],
  ] as const) {
    await buy(store, name, orderUuid);
    expect(isCardOffered()).toBe(true);
    // As long as the person is there, the order may still change.
    await readBasket(`${name} in red`);
    await show(`${SHOP}/thanks?order=7`);
    expect(isCardOffered()).toBe(false);
  }
  await show(CHECKOUT);
  await readBasket('Hat');
  const updated = backEnd.requests.filter(({path}) => path.startsWith('purchase-details/'));
  expect(updated.map(({path}) => path)).toEqual([
    'purchase-details/first',
    'purchase-details/second',
  ]);
  expect(backEnd.countOf('checkout/ott/order')).toBe(2);
});

test('what was in the basket of a checkout is not sent with what is bought after it', async () => {
  const store = await openShop();
  await show(SHOP);
  await show(CHECKOUT);
  await readBasket('Shoes');
  await say({success: true, price: '$590.00'});
  await show(SHOP);
  expect(store.getState().ott.scrapedOrderDetails).toBeNull();

  // The next basket may cost the same.
  await show(CHECKOUT);
  await readBasket('Boots');
  await say({success: true, price: '$590.00'});
  const orders = backEnd.requests.filter(({path}) => path === 'checkout/ott/order');
  expect(orders.map(({body}) => JSON.stringify(body).match(/Shoes|Boots/)?.[0])).toEqual([
    'Shoes',
    'Boots',
  ]);
});

test('a card that may have been declined can still be reached from the page', async () => {
  const store = await openShop();
  await buy(store, 'Shoes', 'order');
  const purchase = {id: 'loan', subject: 'shop', title: 'Shop', amount: '$590.00'};
  act(() => {
    store.dispatch(setPendingOperation({...purchase, kind: MADE_CARD, askedAt: Date.now()}));
  });
  await show(`${SHOP}/declined`);
  expect(isCardOffered()).toBe(false);
  const overview = {title: 'Shop', virtualCardDetails: card};
  backEnd.answers['loan/details/loan/v2'] = {body: {overview}};
  fireEvent.click(screen.getByRole('button', {name: 'See my card for $590.00'}));
  await settle();
  expect(isCardOffered()).toBe(true);
});

test('a card that is made before the checkout belongs to the order there', async () => {
  const store = await openShop();
  await show(SHOP);
  store.dispatch(setCardPurchase({loanUuid: 'loan', orderUuid: 'order'}));
  store.dispatch(setVirtualCard(card));
  await show(`${SHOP}/basket`);
  await show(CHECKOUT);
  await readBasket('Shoes');
  expect(backEnd.countOf('purchase-details/order')).toBe(1);
});

test('who goes back before they pay keeps the card, until the basket costs something else', async () => {
  await buy(await openShop(), 'Shoes', 'order');
  await show(SHOP);
  expect(isCardOffered()).toBe(true);
  await show(CHECKOUT);
  await say({success: true, price: '$1,010.00'});
  expect(isCardOffered()).toBe(false);
  await say({success: true, price: '$590.00'});
  expect(isCardOffered()).toBe(true);
});

test('a script does nothing in the page that has come meanwhile', async () => {
  await openShop();
  await show(CHECKOUT);
  expect(hear('https://offer.example/checkout')).toEqual([]);
  expect(hear(SHOP)).toEqual([]);
  expect(hear(CHECKOUT)).toEqual(['total']);
});

test('when the total can no longer be read, its plans go, and come back with it', async () => {
  const store = await openShop();
  const getAmount = () => store.getState().ott.orderAmount;
  await show(CHECKOUT);
  await say({success: true, price: '$590.00'});
  act(() => void store.dispatch(setPaymentOptions([plan])));
  await say({success: false});
  expect(store.getState().ott.paymentOptions).toEqual([]);

  await say({success: true, price: '$590.00'});
  expect(getAmount()).toBe('59000');
  act(() => void store.dispatch(setOrderAmount('600')));
  await say({success: false});
  expect(getAmount()).toBe('60000');
});

test.each([
  ['a total of nothing', {success: true, price: '$0.00'}],
  ['the number 0', {success: true, price: 0}],
  ['an endless number', {success: true, price: '9'.repeat(400)}],
  ['a failure', {success: false, error: 'No total'}],
])('%s lets the person type the total', async (_, message) => {
  await openShop();
  await show(CHECKOUT);
  await say(message);
  await show(SHOP);
  screen.getByText('Ready to pay? Create your Tavu card');
  expect(backEnd.countOf('checkout/ott/order')).toBe(0);
});

test('where no scripts run, the person makes the card by hand', async () => {
  await openShop();
  screen.getByText(/^Go to checkout/);
  await act(async () => mockProps.onLoadEnd(false));
  screen.getByText('Ready to pay? Create your Tavu card');
});

test('what several messages tell of the order comes together; nonsense is passed over', async () => {
  const store = await openShop();
  await show(`${SHOP}/address`);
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
      mockProps.onMessage(JSON.stringify(message), SHOP);
    }
    mockProps.onMessage('{', SHOP);
  });
  expect(store.getState().ott.scrapedOrderDetails).toEqual({
    items: [{name: 'Shoes', price: '199.90', quantity: '1'}],
    address: 'Reforma 180',
    userIdentifier: '7',
    userName: 'Ana',
    coupon: 'X',
  });
});

test('a page leads to the web and to other apps, not to files and scripts', async () => {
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

test('a link opens a page of the merchant once, and no other', async () => {
  const product = `${SHOP}/shoes?size="7"\\`;
  await openShop(product);
  await act(async () => mockProps.onLoadEnd(true));
  await act(async () => mockProps.onLoadEnd(true));
  const page = {href: ''};
  expect(scripts()).toHaveLength(1);
  new Function('location', scripts()[0] ?? '')(page);
  expect(page.href).toBe(product);
});

test.each(['https://thief.example/', 'http://shop.example/', 'javascript:steal()'])(
  'a link to %s only opens the shop',
  async address => {
    await openShop(address);
    await act(async () => mockProps.onLoadEnd(true));
    expect(scripts()).toEqual([]);
  },
);

test('events tell of pages, not of what their addresses carry', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  await openShop();
  await show(CHECKOUT);
  const failure = {code: -6, description: 'Refused', address: CHECKOUT};
  await act(async () => mockProps.onError(failure));
  const values = logEvent.mock.calls.map(([name, params]) => [name, params?.value]);
  expect(values).toEqual([
    ['ott_navigation', `${SHOP}/checkout`],
    ['webview_error', `Refused : ${SHOP}/checkout - -6`],
  ]);
});

test('a page that offers addresses of other apps is asked for once more as another browser', async () => {
  await openShop();
  const failure = {code: -10, description: 'Unknown', address: 'shop://pay'};
  await act(async () => mockProps.onError(failure));
  await act(async () => mockProps.onError(failure));
  expect(mockProps.userAgent).toContain('MSIE');
  expect(mockHandle.reload).toHaveBeenCalledTimes(1);
});

test('the cover over a page that failed goes with the next good load', async () => {
  await openShop();
  const failure = {code: -2, description: 'ERR_NAME_NOT_RESOLVED', address: SHOP};
  await act(async () => mockProps.onError(failure));
  screen.getByRole('alert');
  await act(async () => mockProps.onLoadEnd(true));
  expect(screen.queryByRole('alert')).toBeNull();
});

const blocked = {existingLoanBlock: {title: 'Unfinished'}} as MerchantDetails;

test.each([
  ['no plans', [], 'OTTAmountEntry'],
  ['plans for the total', [setPaymentOptions([plan])], 'OTTPaymentSelection'],
  ['plans that are on their way', [setIsFetchingPlans(true)], 'OTTPaymentSelection'],
  [
    'an unfinished purchase',
    [setPaymentOptions([plan]), setMerchantDetails(blocked)],
    'OTTExistingLoanBlock',
  ],
])('with %s the button to pay leads on', async (_, actions, step) => {
  const store = await openShop();
  await show(CHECKOUT);
  act(() => actions.forEach(store.dispatch));
  fireEvent.click(screen.getByRole('button', {name: 'Pay with Tavu'}));
  await settle();
  expect(getCurrentScreen()).toMatchObject({name: 'OTTFlow', params: {screen: step}});
});

test('the back button leads through the page only while the page is in front', async () => {
  const listeners = new Set<() => boolean>();
  jest.spyOn(hardwareBackButton, 'subscribe').mockImplementation(listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  await openShop();
  await act(async () =>
    mockProps.onNavigate({address: SHOP, isLoading: false, canGoBack: true, canGoForward: false}),
  );
  expect([...listeners].map(goBack => goBack())).toEqual([true]);
  expect(mockHandle.goBack).toHaveBeenCalledTimes(1);
  act(() => void navigate({routeName: 'OTTFlow', params: {}}));
  await settle();
  expect(listeners.size).toBe(0);
});
