import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {Platform} from 'react-native';
import {WebView, type WebViewNavigation} from 'react-native-webview';
import {interceptNavigation} from './interceptNavigation';
import {isPageOfSite} from './isPageOfSite';
import {onReturn} from './onReturn';
import type {PageState, ScriptedPageProps} from './ScriptedPage';
import {settings} from './settings';

const isIPhone = Platform.OS === 'ios';

/** Matches addresses that a web view can load. Other addresses, such as `tel:`, open in other apps. */
const LOADABLE = /^(about|blob|https?):/i;

/**
 * Returns the encrypted version of a URL. In a release, phones refuse to load `http:` pages, even if the site
 * would redirect them to `https:`. Only the sandbox has no encrypted version.
 */
const toEncrypted = (url: string) => (settings.hasSandbox ? url : url.replace(/^http:/i, 'https:'));

/** Ends endless redirects between `http:` and `https:`, so that the phone reports an error. */
const MAX_ENCRYPTED_COUNT = 5;

const toPageState = ({url, loading, canGoBack, canGoForward}: WebViewNavigation): PageState => ({
  address: url,
  isLoading: loading,
  canGoBack,
  canGoForward,
});

/** The web view for all web pages that phones show inside the app. */
export function ScriptedPage({
  ref,
  address,
  userAgent,
  sharesCookies,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  onNavigate,
  onMessage,
  mayOpen,
  mayLeaveSite = false,
}: ScriptedPageProps) {
  const view = useRef<WebView>(null);
  /** The displayed page. Undefined until the first page has loaded or, on Android, has started to load. */
  const currentPage = useRef<PageState>(undefined);
  /** The address of the last page that failed to load. On Android, the next load clears it. */
  const failedAddress = useRef('');
  /** True on iOS from the start of a page load until it succeeds or fails. */
  const isLoadPending = useRef(false);
  /** True on iOS once a page has loaded. It stays visible if the next page fails to load. */
  const isPageVisible = useRef(false);
  /** How many `http:` URLs the app has opened with `https:` since the last page loaded or failed to load. */
  const encryptedCount = useRef(0);
  /** `start` is the first address that the web view loads. A new `viewKey` creates a new web view. */
  const [source, setSource] = useState({viewKey: 0, address, start: address});
  const start = source.address === address ? source.start : address;

  function showPage(state: PageState) {
    currentPage.current = state;
    onNavigate?.(state);
  }

  function keepCurrentPage() {
    if (currentPage.current) {
      onNavigate?.({...currentPage.current, isLoading: false});
    }
  }

  // If iOS opens a link in another app, the web view never reports the end of that load. So end the load when
  // the user returns to the app.
  const handleReturn = useEffectEvent(() => {
    if (isLoadPending.current && currentPage.current) {
      isLoadPending.current = false;
      onLoadEnd(true);
      keepCurrentPage();
    }
  });
  useEffect(() => onReturn(() => handleReturn()), []);

  /**
   * Returns the sites that the page may open, or undefined for all sites. Until the first page has loaded,
   * all sites are allowed, because its address may redirect to another site.
   */
  const getAllowedSites = () =>
    mayLeaveSite || !currentPage.current ? undefined : [address, currentPage.current.address];

  const getCurrentAddress = () => currentPage.current?.address || start;
  /** Reopens the current page, for example after the system has ended the page's process. */
  const reopenPage = (viewKey: number) => setSource({viewKey, address, start: getCurrentAddress()});

  // A script may fail silently unless it ends in a simple value, such as `true`.
  const runScript = (script: string) => view.current?.injectJavaScript(`${script}\n;true;`);
  const openPage = (url: string) => runScript(`location.assign(${JSON.stringify(url)})`);
  useImperativeHandle(ref, () => ({
    runScript,
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload() {
      if (failedAddress.current && !LOADABLE.test(failedAddress.current)) {
        // The web view can't load the failed address, so reopen the page before it.
        reopenPage(source.viewKey + 1);
      } else {
        view.current?.reload();
      }
    },
  }));

  return (
    <WebView
      androidLayerType="hardware"
      javaScriptCanOpenWindowsAutomatically
      // On Android, a web view stops working when its page's process ends. A new key replaces the view.
      key={source.viewKey}
      onContentProcessDidTerminate={({nativeEvent}) => {
        isPageVisible.current = false;
        // Without an address, `reload` would open the first page instead of the current one.
        if (nativeEvent.url || getCurrentAddress() === start) {
          view.current?.reload();
        } else {
          reopenPage(source.viewKey);
        }
      }}
      onError={event => {
        // Show the platform's own error page instead of the one from `react-native-webview`.
        event.preventDefault();
        const {code, description, url} = event.nativeEvent;
        onError({code, description, address: url, isPageVisible: isPageVisible.current});
        failedAddress.current = url;
        encryptedCount.current = 0;
        isLoadPending.current = false;
        keepCurrentPage();
      }}
      onLoad={({nativeEvent}) => {
        isLoadPending.current = false;
        if (isIPhone) {
          isPageVisible.current = true;
          encryptedCount.current = 0;
        }
        onLoadEnd(true);
        const state = toPageState(nativeEvent);
        // Android also calls `onLoad` for a page that failed to load, so use the address from `onLoadStart`.
        showPage(
          isIPhone ? state : {...state, address: currentPage.current?.address || state.address},
        );
      }}
      onLoadProgress={({nativeEvent}) => onLoadProgress?.(nativeEvent.progress)}
      onLoadStart={({nativeEvent}) => {
        const state = toPageState(nativeEvent);
        if (isIPhone) {
          // iOS calls `onLoadStart` before it sends the request, so the previous page is still visible.
          isLoadPending.current = true;
          onLoadStart();
          onNavigate?.({...state, isLoading: true});
        } else if (state.isLoading) {
          failedAddress.current = '';
          encryptedCount.current = 0;
          onLoadStart();
          showPage(state);
        } else {
          // Either the page has changed its address without loading, or Android's error page has appeared.
          const hasFailed = state.address === failedAddress.current;
          showPage(
            hasFailed && currentPage.current
              ? {...state, address: currentPage.current.address}
              : state,
          );
        }
      }}
      onMessage={({nativeEvent}) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      // Open links for new windows in this web view, because a new window would be outside of the
      // app.
      onOpenWindow={({nativeEvent: {targetUrl}}) => {
        if (interceptNavigation(targetUrl, url => /^https?:/i.test(url))) {
          openPage(targetUrl);
        }
      }}
      onRenderProcessGone={() => reopenPage(source.viewKey + 1)}
      onShouldStartLoadWithRequest={({url, isTopFrame}) => {
        if (isTopFrame === false) {
          return interceptNavigation(url, () => true);
        }
        const sites = getAllowedSites();
        const encryptedUrl = toEncrypted(url);
        // Other sites open in the browser, which also loads `http:` pages.
        const opensHere = !sites || sites.some(site => isPageOfSite(site, encryptedUrl));
        if (encryptedUrl !== url && opensHere && encryptedCount.current < MAX_ENCRYPTED_COUNT) {
          encryptedCount.current += 1;
          openPage(encryptedUrl);
          return false;
        }
        const isLoadable = !isIPhone || LOADABLE.test(url);
        return interceptNavigation(url, next => mayOpen(next) && isLoadable, sites);
      }}
      // By default, some addresses would open in other apps, without a call of
      // `onShouldStartLoadWithRequest`.
      originWhitelist={['*']}
      ref={view}
      sharedCookiesEnabled={sharesCookies}
      source={{uri: toEncrypted(start)}}
      userAgent={userAgent}
    />
  );
}
