import {type RefObject, useEffect, useRef, useState} from 'react';
import {useSelector, useStore} from 'react-redux';
import type {MobileInjectionParameters} from '#/api/types/home';
import {isWebAddress} from '#/components/web/handleUrlExternally';
import {isBlockedAddress, originOf, withoutQuery} from '#/components/web/pageAddress';
import {type EventNameWith, emitAnalyticEventAction} from '#/core/analytics';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {showErrorToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {attribution} from '#/platform/attribution';
import {isPageOfSite} from '#/platform/isPageOfSite';
import {
  type PageFailure,
  type PageState,
  ScriptedPage,
  type ScriptedPageHandle,
} from '#/platform/ScriptedPage';
import {settings} from '#/platform/settings';
import {isExperimentOn} from '#/session/experiments';
import {
  createCheckoutWithPresetamount,
  leftCheckout,
  maybeSendOrderDetails,
  setOrderAmount,
} from '../../ott/actions';
import {getDirectIntegration, getShownMerchantName} from '../../ott/selectors';
import {toCents} from '../../ott/toCents';
import {isAllowedOnPage} from './isAllowedOnPage';
import {addOrderDetails, readPageMessage} from './pageMessage';

const MAX_IDENTITY_POSTS = 2;
const WEB_SCHEME = /https?:\/\//;
const UNKNOWN_SCHEME_ERROR = -10;
/** The user agent of an old browser, for which merchants' pages don't try to open apps. */
const OLD_BROWSER_USER_AGENT =
  'Mozilla/5.0 (compatible; MSIE 10.0; Windows Phone 8.0; Trident/6.0; IEMobile/10.0; ARM; Touch; NOKIA; Lumia 920)';

type WebviewWithInjectionProps = {
  webViewRef: RefObject<ScriptedPageHandle | null>;
  /** A page of the merchant's website. It opens after the website's first page has loaded. */
  deepLinkProductUrl?: string;
  setWebviewNavigationState: (state: PageState) => void;
  /** Called whenever a page opens, but only for merchants whose checkout the app can recognise. */
  setInCheckout: (isInCheckout: boolean) => void;
  /** Called if the total on the page can't be read, so that the user can type the amount. */
  setIsForceAllowedtoCreateCard: (isAllowed: true) => void;
  showCardInjectionSuccessToast: () => void;
  /** Called with an empty message to clear the last error. */
  setWebviewError: (message: string) => void;
  onHandleLoadStart: () => void;
  onHandleLoadEnd: () => void;
  onLoadProgress: (progress: number) => void;
};

const getIsScrapingOn = (state: RootState) => isExperimentOn(state, 'webview_data_scraping');

/** Describes the signed-in user in the format that the back end's own checkout pages expect. */
const describeIdentity = ({auth, bootstrap}: RootState): string =>
  JSON.stringify({userUuid: bootstrap.payload?.user?.uuid ?? '', token: auth.accessToken ?? ''});

/** Wraps a script so that it does nothing if another page has loaded before it runs. */
const limitToPage = (address: string, script: string, pattern = ''): string =>
  `if (
    location.origin === ${JSON.stringify(originOf(address))} &&
    new RegExp(${JSON.stringify(pattern)}).test(location.href)
  ) {
    ${script}
  }`;

/** Returns a script that sends a message to the page on which it runs. */
const createMessageScript = (message: string): string =>
  `const data = ${JSON.stringify(message)};
  document.dispatchEvent(new MessageEvent('message', {data, bubbles: true}));`;

const createNavigationScript = (address: string): string =>
  `location.href = ${JSON.stringify(address)};`;

/**
 * Shows a merchant's website. Scripts from the back end read the order's total on the pages, and fill in the
 * one-time card.
 */
export function WebviewWithInjection({
  webViewRef,
  deepLinkProductUrl = '',
  ...screen
}: WebviewWithInjectionProps) {
  const {dispatch, getState} = useStore<RootState>();
  const {url, mobileInjectionParameters: checkout} = useSelector(getDirectIntegration);
  const scraping = checkout?.webviewDataScrapingParameters;
  const scrapingScripts = [scraping?.orderParsingDetails, scraping?.userInfoParsingDetails];
  const merchantName = useSelector(getShownMerchantName);

  const pageAddress = useRef('');
  /** The first page that loaded. If the merchant's address redirects, this page may be on another domain. */
  const firstPage = useRef<string>(undefined);
  const wasInCheckout = useRef(false);
  const identityPosts = useRef(0);
  const lastPrice = useRef('');
  /**
   * True once the user has left the checkout. The next total then belongs to a new order, even if the amount
   * is the same.
   */
  const isPriceStale = useRef(false);
  const pendingProduct = useRef(isPageOfSite(url, deepLinkProductUrl) ? deepLinkProductUrl : '');
  const [userAgent, setUserAgent] = useState<string>();
  useEffect(() => {
    if (userAgent) {
      webViewRef.current?.reload();
    }
  }, [userAgent, webViewRef]);

  const run = (script: string) => webViewRef.current?.runScript(script);
  const emit = (name: EventNameWith<{merchantName: string; value: string}>, value = '') =>
    dispatch(emitAnalyticEventAction({name, params: {merchantName, value}}));

  function sendIdentity({address, isLoading}: PageState) {
    const origin = settings.checkoutHosts
      .map(host => `https://${host}`)
      .find(checkoutOrigin => checkoutOrigin === originOf(address));
    if (origin && !isLoading && identityPosts.current < MAX_IDENTITY_POSTS) {
      identityPosts.current += 1;
      run(limitToPage(origin, createMessageScript(describeIdentity(getState()))));
    }
  }

  const isMerchantPage = (address: string): boolean =>
    [url, firstPage.current ?? ''].some(shop => isPageOfSite(shop, address));

  const isForCurrentPage = (script?: MobileInjectionParameters | null): boolean =>
    isAllowedOnPage(script?.urlRegex, pageAddress.current, isMerchantPage);

  function runIfForCurrentPage(script?: MobileInjectionParameters | null) {
    if (script?.injectedJS && isForCurrentPage(script)) {
      run(limitToPage(pageAddress.current, script.injectedJS, script.urlRegex));
    }
  }

  /** Dispatches `leftCheckout` when the user leaves the merchant's checkout. */
  function detectCheckoutExit(address: string, isInCheckout: boolean) {
    if (isInCheckout) {
      wasInCheckout.current = true;
      // Opening another site doesn't count as leaving, because the bank's page may be part of the checkout.
    } else if (wasInCheckout.current && isMerchantPage(address)) {
      wasInCheckout.current = false;
      isPriceStale.current = true;
      dispatch(leftCheckout());
    }
  }

  function handleNavigation(state: PageState) {
    const {address, canGoBack, isLoading} = state;
    pageAddress.current = address;
    if (!isLoading) {
      const hasLedHere = isWebAddress(url) && !canGoBack && address.startsWith('https:');
      firstPage.current ??= hasLedHere ? address : '';
    }
    sendIdentity(state);
    emit('OTT_NAVIGATION', withoutQuery(address));
    screen.setWebviewNavigationState(state);
    runIfForCurrentPage(checkout);
    if (getIsScrapingOn(getState())) {
      scrapingScripts.forEach(runIfForCurrentPage);
    }
    if (checkout?.urlRegex) {
      const isInCheckout = isForCurrentPage(checkout);
      screen.setInCheckout(isInCheckout);
      if (!isLoading) {
        detectCheckoutExit(address, isInCheckout);
      }
    }
  }

  /** Whether a message comes from a page of the merchant. */
  const isFromMerchant = (sender: string): boolean =>
    originOf(sender) === originOf(pageAddress.current) &&
    [checkout, ...scrapingScripts].some(isForCurrentPage);

  /** Clears the order's amount if it was read from the page. An amount that the user typed is kept. */
  function clearTotal() {
    if (lastPrice.current && getState().ott.orderAmount === toCents(lastPrice.current)) {
      dispatch(setOrderAmount(''));
    }
    lastPrice.current = '';
  }

  function handleMessage(text: string, sender: string) {
    const message = isFromMerchant(sender) ? readPageMessage(text) : undefined;
    if (message?.type === 'ITEMS' || message?.type === 'BUYER') {
      const details = addOrderDetails(getState().ott.scrapedOrderDetails, message);
      if (details) {
        dispatch(maybeSendOrderDetails(details));
      }
    } else if (message?.type === 'TOTAL') {
      if (message.price !== lastPrice.current || isPriceStale.current) {
        lastPrice.current = message.price;
        isPriceStale.current = false;
        dispatch(createCheckoutWithPresetamount(message.price));
      }
    } else if (message?.type === 'NO_TOTAL') {
      clearTotal();
      screen.setIsForceAllowedtoCreateCard(true);
      emit('AMOUNT_FETCH_FAILED_FOR_MERCHANT', message.error);
    } else if (message?.type === 'CARD_FILLED_IN') {
      emit('CARD_INJECTION_SUCCESS');
      screen.showCardInjectionSuccessToast();
    }
  }

  function handleLoadEnd(canRunScripts: boolean) {
    screen.onHandleLoadEnd();
    screen.setWebviewError('');
    if (!canRunScripts) {
      screen.setIsForceAllowedtoCreateCard(true);
    }
    if (pendingProduct.current) {
      run(createNavigationScript(pendingProduct.current));
      pendingProduct.current = '';
    }
  }

  function handleError({code, description, address, isPageVisible}: PageFailure) {
    screen.onHandleLoadEnd();
    emit('WEBVIEW_ERROR', `${description} : ${withoutQuery(address)} - ${code}`);
    const text = translate('webview_error_wifi_description');
    if (code === UNKNOWN_SCHEME_ERROR && !userAgent) {
      setUserAgent(OLD_BROWSER_USER_AGENT);
    } else if (isPageVisible) {
      // Keep the page usable, because the user may have filled in a form there.
      showErrorToast({title: translate('webview_error_title'), text});
    } else {
      screen.setWebviewError(text);
    }
  }

  function mayOpen(address: string): boolean {
    if (isBlockedAddress(address)) {
      return false;
    }
    if (!WEB_SCHEME.test(address)) {
      const data = {url: withoutQuery(address)};
      attribution.logEvent('ott_non_standard_url', {data}).catch(reportError);
    }
    return true;
  }

  return (
    <ScriptedPage
      address={isWebAddress(url) ? url : settings.websiteAddress}
      mayLeaveSite
      mayOpen={mayOpen}
      onError={handleError}
      onLoadEnd={handleLoadEnd}
      onLoadProgress={screen.onLoadProgress}
      onLoadStart={screen.onHandleLoadStart}
      onMessage={handleMessage}
      onNavigate={handleNavigation}
      ref={webViewRef}
      title={merchantName}
      userAgent={userAgent}
    />
  );
}
