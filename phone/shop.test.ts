import {Platform} from 'react-native';
import {
  find,
  getLibrary,
  loggedErrors,
  openRoute,
  press,
  signIn,
  startApp,
  TEST_TIMEOUT_MS,
} from './app';
import {device, leaveApp, returnToApp} from './device';

const isIPhone = Platform.OS === 'ios';

/** The page in front: another screen's may lie under it. */
const getView = () => {
  const views = getLibrary().screen.root?.queryAll(({type}) => type === 'RNCWebView') ?? [];
  return views.at(-1) as NonNullable<(typeof views)[0]>;
};
/** The page that the app has asked for. */
const getSource = (): string => getView().props.newSource.uri;

/** What the package's native code says of a page. */
const tell = (event: string, url: string, more = {}) =>
  getLibrary().fireEvent(getView(), event, {
    nativeEvent: {url, loading: false, canGoBack: false, canGoForward: false, ...more},
    persist() {},
    preventDefault() {},
    isDefaultPrevented: () => true,
  });

/** An iPhone tells of a page before it loads it, Android once it is there. */
const begin = (url: string) => tell('loadingStart', url, {loading: !isIPhone});

async function visit(url: string) {
  await begin(url);
  await tell('loadingFinish', url);
}

const isLoading = () => getLibrary().screen.queryByLabelText('Avance') !== null;

/** Android shows a page of its own then. An iPhone stays on the page before. */
async function fail(url: string, before: string) {
  const reason = {code: url.startsWith('http') ? -2 : -10, description: 'Failed'};
  if (isIPhone) {
    await begin(url);
    await tell('loadingError', before, reason);
  } else {
    await tell('loadingFinish', url);
    await tell('loadingError', url, reason);
    await tell('loadingStart', url, {canGoBack: true});
  }
}

/** Whether the page may go there. */
async function follow(url: string, isTopFrame = true): Promise<boolean> {
  const {RNCWebViewModule} = require('react-native').NativeModules;
  const answer = RNCWebViewModule.shouldStartLoadWithLockIdentifier;
  await tell('shouldStartLoadWithRequest', url, {lockIdentifier: 1, isTopFrame});
  return answer.mock.lastCall[0];
}

beforeAll(async () => {
  await startApp();
  await signIn();
}, TEST_TIMEOUT_MS);

async function openShop() {
  await openRoute('SearchV2');
  await press('Moda Bugambilia');
  await press('Empezar a comprar');
  await find(/^Ve a pagar/);
  const home = getSource();
  await visit(home);
  return home.replace(/home$/, '');
}

test(
  'the way to pay stays where a link leads to another app, or nowhere',
  async () => {
    const shop = await openShop();
    await begin(`${shop}checkout`);
    expect(isLoading()).toBe(true);
    await tell('loadingFinish', `${shop}checkout`);
    const links = ['tel:+525512345678', 'whatsapp://send?phone=52', 'https://wa.me/52'];
    for (const link of links) {
      expect(await follow(link)).toBe(false);
    }
    expect(device.opened).toEqual(links);
    expect(await follow('file:///data/session')).toBe(false);

    // A page may change its address without a load.
    await tell(isIPhone ? 'loadingFinish' : 'loadingStart', `${shop}checkout#card`);
    expect(isLoading()).toBe(false);

    if (isIPhone) {
      expect(await follow('about:blank', false)).toBe(true);
      expect(await follow('bank://approve')).toBe(false);
      // The app of that site opens instead.
      await begin('https://friends.example/');
      await getLibrary().act(async () => {
        leaveApp();
        returnToApp();
      });
      expect(isLoading()).toBe(false);
      await find('Pagar con Tavu');
    } else {
      await fail('bank://approve', `${shop}checkout`);
      expect(getSource()).toBe(`${shop}checkout#card`);
      await visit(`${shop}checkout`);
    }
    await fail('https://bank.example/', `${shop}checkout`);
    await find('Pagar con Tavu');
    await press('Reintentar');
    expect(device.pageCommands.at(-1)).toBe('reload');
    await visit(`${shop}checkout`);
    await press('Pagar con Tavu');
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);

test(
  "a purchase in a shop's page goes on after the system has ended the page",
  async () => {
    const shop = await openShop();
    await visit(`${shop}checkout`);
    await tell('message', `${shop}checkout`, {data: '{"success": true, "price": "$590.00"}'});
    await press('Pagar con Tavu');
    await press(/\$/, 'radio');
    await press('Continuar');

    const view = getView();
    leaveApp();
    await tell(isIPhone ? 'contentProcessDidTerminate' : 'renderProcessGone', '');
    returnToApp();
    // Android can't use such a view again.
    expect(getView() === view).toBe(isIPhone);
    expect(getSource()).toBe(`${shop}checkout`);
    await visit(getSource());

    await press(/^Confirmar/);
    await find(/^5200/);
    await fail(`${shop}thanks`, `${shop}checkout`);
    await press('Reintentar');
    // Who hasn't paid yet keeps the card.
    await find(/^5200/);
    await visit(`${shop}thanks`);
    await find(/^Ve a pagar/);
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);

test(
  'no stranger stands under the name of the marketplace',
  async () => {
    const params = {deepLinkParams: {handle: 'tenis-vereda'}};
    await openRoute('MarketplaceProductPage', params);
    await find('Tienda Tavu');
    const product = getSource();
    await visit(product);
    expect(await follow(`${product}#sizes`)).toBe(true);
    expect(await follow('https://map.example/', false)).toBe(true);
    for (const link of ['https://offer.example/', 'https://wa.me/52']) {
      device.opened.length = 0;
      expect(await follow(link)).toBe(false);
      expect(device.opened).toEqual([link]);
    }

    // Android doesn't ask before it sends a form.
    await visit('https://offer.example/pin');
    await find('offer.example');
    // On an iPhone it is in view until the page that it asks for has come.
    await begin(product);
    await find(isIPhone ? 'offer.example' : 'Tienda Tavu');
    await tell('loadingFinish', product);
    await find('Tienda Tavu');
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
