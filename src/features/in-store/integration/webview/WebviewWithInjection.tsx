import {type RefObject, useEffect, useRef, useState} from 'react';
import type {MobileInjectionParameters} from '#/api/types/home';
import type {ScrapedOrderDetails} from '#/api/types/inStore';
import {isWebAddress} from '#/components/web/handleUrlExternally';
import {reportError} from '#/core/reportError';
import {translate} from '#/localisation/i18n';
import {attribution} from '#/platform/attribution';
import {
  type PageFailure,
  type PageState,
  ScriptedPage,
  type ScriptedPageHandle,
} from '#/platform/ScriptedPage';
import {settings} from '#/platform/settings';
import {isPageOfMerchant} from '../../ott/isPageOfMerchant';
import {isMatch, isRefused, originOf, withoutQuery} from './pageAddress';
import {addOrderDetails, readPageMessage} from './pageMessage';

const MAX_IDENTITY_POSTS = 2;
const WEB_SCHEME = /https?:\/\//;
const UNKNOWN_ADDRESS_SCHEME = -10;
/** A page that takes the app for this browser offers addresses of the web alone. */
const PLAIN_BROWSER =
  'Mozilla/5.0 (compatible; MSIE 10.0; Windows Phone 8.0; Trident/6.0; IEMobile/10.0; ARM; Touch; NOKIA; Lumia 920)';

type WebviewWithInjectionProps = {
  webViewRef: RefObject<ScriptedPageHandle | null>;
  /** The first page. Without one it is the product's own site. */
  url: string;
  /** A page of the merchant that is opened after the first one. */
  deepLinkProductUrl?: string;
  merchantName: string;
  userUuid: string;
  userToken: string;
  mobileInjectionParameters?: MobileInjectionParameters | null;
  /** Whether the scripts run that read the order and the buyer's address. */
  shouldScrapeWebviewData: boolean;
  scrapedOrderDetails: ScrapedOrderDetails | null;
  setScrapedOrderDetails: (details: ScrapedOrderDetails) => void;
  emitAnalyticEvent: (name: string, merchantName: string, value: string) => void;
  createCheckoutWithAmount: (total: string) => void;
  /** An empty message takes the last one back. */
  setWebviewError: (message: string) => void;
  showCardInjectionSuccessToast: () => void;
  setWebviewNavigationState: (state: PageState) => void;
  /** The page's total can't be read: the person may type it. */
  setIsForceAllowedtoCreateCard: (isAllowed: true) => void;
  setInCheckout: (isInCheckout: boolean) => void;
  onHandleLoadStart: () => void;
  onHandleLoadEnd: () => void;
  onLoadProgress: (progress: number) => void;
};

/** Gives a message to the page, if it is still one of that origin. */
const postTo = (origin: string, message: string): string =>
  `if (location.origin === ${JSON.stringify(origin)}) {
    document.dispatchEvent(
      new MessageEvent('message', {data: ${JSON.stringify(message)}, bubbles: true}),
    );
  }`;

const goTo = (address: string): string => `location.href = ${JSON.stringify(address)};`;

/** A merchant's shop. The back end's scripts read the total in it, and fill in the one-time card. */
export function WebviewWithInjection({
  webViewRef,
  url,
  deepLinkProductUrl = '',
  merchantName,
  userUuid,
  userToken,
  mobileInjectionParameters: parameters,
  shouldScrapeWebviewData,
  scrapedOrderDetails,
  ...screen
}: WebviewWithInjectionProps) {
  const pageAddress = useRef('');
  const identityPosts = useRef(0);
  const lastPrice = useRef('');
  const pendingProduct = useRef(
    isPageOfMerchant(url, deepLinkProductUrl) ? deepLinkProductUrl : '',
  );
  // Several messages may come before the screen is drawn again.
  const knownDetails = useRef(scrapedOrderDetails);
  knownDetails.current = scrapedOrderDetails;

  const [userAgent, setUserAgent] = useState<string>();
  useEffect(() => {
    if (userAgent) {
      webViewRef.current?.reload();
    }
  }, [userAgent, webViewRef]);

  const run = (script: string) => webViewRef.current?.runScript(script);
  const emit = (name: string, value = '') => screen.emitAnalyticEvent(name, merchantName, value);
  const scraping = parameters?.webviewDataScrapingParameters;
  const scrapingScripts = [scraping?.orderParsingDetails, scraping?.userInfoParsingDetails];

  function tellIdentity({address, isLoading}: PageState) {
    const origin = originOf(address);
    const isCheckout = settings.checkoutHosts.some(host => origin === `https://${host}`);
    if (origin && isCheckout && !isLoading && identityPosts.current < MAX_IDENTITY_POSTS) {
      identityPosts.current += 1;
      run(postTo(origin, JSON.stringify({userUuid, token: userToken})));
    }
  }

  function runOnItsPages(script?: MobileInjectionParameters | null) {
    if (script?.injectedJS && isMatch(script.urlRegex, pageAddress.current)) {
      run(script.injectedJS);
    }
  }

  function handleNavigation(state: PageState) {
    pageAddress.current = state.address;
    tellIdentity(state);
    emit('OTT_NAVIGATION', withoutQuery(state.address));
    screen.setWebviewNavigationState(state);
    runOnItsPages(parameters);
    if (shouldScrapeWebviewData) {
      scrapingScripts.forEach(runOnItsPages);
    }
    if (parameters?.urlRegex) {
      screen.setInCheckout(isMatch(parameters.urlRegex, state.address));
    }
  }

  /** Whatever else the person opens in the shop has no say in the purchase. */
  function isFromMerchant(sender: string): boolean {
    const address = pageAddress.current;
    return (
      originOf(sender) === originOf(address) &&
      [parameters, ...scrapingScripts].some(script => isMatch(script?.urlRegex, address))
    );
  }

  function handleMessage(text: string, sender: string) {
    const message = isFromMerchant(sender) ? readPageMessage(text) : undefined;
    switch (message?.type) {
      case 'ITEMS':
      case 'BUYER': {
        const details = addOrderDetails(knownDetails.current, message);
        if (details) {
          knownDetails.current = details;
          screen.setScrapedOrderDetails(details);
        }
        break;
      }
      case 'TOTAL':
        if (message.price !== lastPrice.current) {
          lastPrice.current = message.price;
          screen.createCheckoutWithAmount(message.price);
        }
        break;
      case 'NO_TOTAL':
        screen.setIsForceAllowedtoCreateCard(true);
        emit('AMOUNT_FETCH_FAILED_FOR_MERCHANT', message.error);
        break;
      case 'CARD_FILLED_IN':
        emit('CARD_INJECTION_SUCCESS');
        screen.showCardInjectionSuccessToast();
    }
  }

  function handleLoadEnd() {
    screen.onHandleLoadEnd();
    screen.setWebviewError('');
    if (pendingProduct.current) {
      run(goTo(pendingProduct.current));
      pendingProduct.current = '';
    }
  }

  function handleError({code, description, address, isOffline}: PageFailure) {
    screen.onHandleLoadEnd();
    emit('WEBVIEW_ERROR', `${description} : ${withoutQuery(address)} - ${code}`);
    if (isOffline) {
      screen.setWebviewError(translate('webview_error_wifi_description'));
    }
    if (code === UNKNOWN_ADDRESS_SCHEME) {
      setUserAgent(PLAIN_BROWSER);
    }
  }

  function mayOpen(address: string): boolean {
    if (isRefused(address)) {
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
