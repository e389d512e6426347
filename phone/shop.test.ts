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

/** Returns the web view of the current screen. Screens below it may have a web view, too. */
const getWebView = () => {
  const views = getLibrary().screen.root?.queryAll(({type}) => type === 'RNCWebView') ?? [];
  return views.at(-1) as NonNullable<(typeof views)[0]>;
};
/** Returns the URL that the app has opened in the web view. */
const getRequestedUrl = (): string => getWebView().props.newSource.uri;

/** Sends an event from the native web view to the app. */
const sendEvent = (event: string, url: string, more = {}) =>
  getLibrary().fireEvent(getWebView(), event, {
    nativeEvent: {url, loading: false, canGoBack: false, canGoForward: false, ...more},
    persist() {},
    preventDefault() {},
    isDefaultPrevented: () => true,
  });

/**
 * Sends the event that a page has started to load. iOS sends it before the page loads, Android once the page
 * is there.
 */
const startPage = (url: string) => sendEvent('loadingStart', url, {loading: !isIPhone});

async function loadPage(url: string) {
  await startPage(url);
  await sendEvent('loadingFinish', url);
}

const isLoading = () => getLibrary().screen.queryByLabelText('Avance') !== null;

/**
 * Simulates a page that fails to load. Android then shows an error page, while iOS stays on the previous
 * page, `before`.
 */
async function failPage(url: string, before: string) {
  const reason = {code: url.startsWith('http') ? -2 : -10, description: 'Failed'};
  if (isIPhone) {
    await startPage(url);
    await sendEvent('loadingError', before, reason);
  } else {
    await sendEvent('loadingFinish', url);
    await sendEvent('loadingError', url, reason);
    await sendEvent('loadingStart', url, {canGoBack: true});
  }
}

/** Simulates the system ending the process of the web view. */
const endWebView = () =>
  sendEvent(isIPhone ? 'contentProcessDidTerminate' : 'renderProcessGone', '');

/** Returns whether the app allows the page to navigate to this URL. */
async function canNavigate(url: string, isTopFrame = true): Promise<boolean> {
  const {RNCWebViewModule} = require('react-native').NativeModules;
  const respond = RNCWebViewModule.shouldStartLoadWithLockIdentifier;
  await sendEvent('shouldStartLoadWithRequest', url, {lockIdentifier: 1, isTopFrame});
  return respond.mock.lastCall[0];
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
  const home = getRequestedUrl();
  await loadPage(home);
  return home.replace(/home$/, '');
}

test(
  'a shop page keeps its pay button after a link that opens another app or fails',
  async () => {
    const shop = await openShop();
    await startPage(`${shop}checkout`);
    expect(isLoading()).toBe(true);
    await sendEvent('loadingFinish', `${shop}checkout`);
    const links = ['tel:+525512345678', 'whatsapp://send?phone=52', 'https://wa.me/52'];
    for (const link of links) {
      expect(await canNavigate(link)).toBe(false);
    }
    expect(device.openedUrls).toEqual(links);
    expect(await canNavigate('file:///data/session')).toBe(false);

    // A page can change its URL without loading another page.
    await sendEvent(isIPhone ? 'loadingFinish' : 'loadingStart', `${shop}checkout#card`);
    expect(isLoading()).toBe(false);

    if (isIPhone) {
      expect(await canNavigate('about:blank', false)).toBe(true);
      expect(await canNavigate('bank://approve')).toBe(false);
      // For this site, iOS opens another app and leaves the current page as it is.
      await startPage('https://friends.example/');
      await getLibrary().act(async () => {
        leaveApp();
        returnToApp();
      });
      expect(isLoading()).toBe(false);
      await find('Pagar con Tavu');
    } else {
      await failPage('bank://approve', `${shop}checkout`);
      expect(getRequestedUrl()).toBe(`${shop}checkout#card`);
      await loadPage(`${shop}checkout`);
    }
    await failPage('https://bank.example/', `${shop}checkout`);
    await find('No pudimos cargar la página');
    await find('Pagar con Tavu');
    if (isIPhone) {
      // The previous page is still usable, so no error covers it.
      expect(getLibrary().screen.queryByText('Reintentar')).toBeNull();
    } else {
      await press('Reintentar');
      expect(device.pageCommands.at(-1)).toBe('reload');
      await loadPage(`${shop}checkout`);
    }
    await press('Pagar con Tavu');
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);

test(
  "a shop's unencrypted pages open encrypted, because phones refuse them in a release",
  async () => {
    const {settings} = require('#/platform/settings');
    const release = jest.replaceProperty(settings, 'hasSandbox', false);
    expect(await openShop()).toMatch(/^https:/);
    const unencryptedUrl = 'http://shop.example/checkout';
    expect(await canNavigate(unencryptedUrl)).toBe(false);
    expect(device.pageCommands.at(-1)).toBe('injectJavaScript');
    // The shop redirects each encrypted page to the unencrypted one.
    for (let redirects = 1; !(await canNavigate(unencryptedUrl)); redirects += 1) {
      expect(redirects).toBeLessThan(10);
    }
    release.restore();
  },
  TEST_TIMEOUT_MS,
);

test(
  "a purchase on a shop's page continues after the system has ended the web view",
  async () => {
    const shop = await openShop();
    await loadPage(`${shop}checkout`);
    await sendEvent('message', `${shop}checkout`, {data: '{"success": true, "price": "$590.00"}'});
    await press('Pagar con Tavu');
    await press(/\$/, 'radio');
    await press('Continuar');

    const view = getWebView();
    leaveApp();
    await endWebView();
    returnToApp();
    // If the system has ended a web view, iOS can reload it. Android can't, so the app replaces it.
    expect(getWebView() === view).toBe(isIPhone);
    expect(getRequestedUrl()).toBe(`${shop}checkout`);
    await loadPage(getRequestedUrl());

    await press('Continuar');
    await find(/^5200/);
    // If the page can't be reopened, nothing is visible, so the app offers to retry.
    await endWebView();
    await failPage(`${shop}checkout`, `${shop}checkout`);
    await press('Reintentar');
    await find(/^5200/);
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);

test(
  "the links of a marketplace's page open other sites in the browser",
  async () => {
    const params = {deepLinkParams: {handle: 'tenis-vereda'}};
    await openRoute('MarketplaceProductPage', params);
    await find('Tienda Tavu');
    const product = getRequestedUrl();
    await loadPage(product);
    expect(await canNavigate(`${product}#sizes`)).toBe(true);
    expect(await canNavigate('https://map.example/', false)).toBe(true);
    for (const link of ['https://offer.example/', 'https://wa.me/52']) {
      device.openedUrls.length = 0;
      expect(await canNavigate(link)).toBe(false);
      expect(device.openedUrls).toEqual([link]);
    }
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);
