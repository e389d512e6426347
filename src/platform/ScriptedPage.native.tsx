import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {Platform} from 'react-native';
import {WebView, type WebViewNavigation} from 'react-native-webview';
import {interceptNavigation} from './interceptNavigation';
import {onReturn} from './onReturn';
import type {PageState, ScriptedPageProps} from './ScriptedPage';

const isIPhone = Platform.OS === 'ios';

/** The addresses that a web view can load. Others belong to apps, such as `tel:`. */
const LOADABLE = /^(about|blob|https?):/i;

const describe = ({url, loading, canGoBack, canGoForward}: WebViewNavigation): PageState => ({
  address: url,
  isLoading: loading,
  canGoBack,
  canGoForward,
});

/** The web view in which phones show every web page of the app. */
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
  /** The current page. Undefined until the first page has loaded or, on Android, has started to load. */
  const currentPage = useRef<PageState>(undefined);
  /**
   * The addresses of the pages that may be displayed. While a page loads there are several, because iOS
   * doesn't report when it replaces the previous one.
   */
  const inView = useRef<string[]>([]);
  /** The address that failed to load. On Android, the next load clears it. */
  const failedAddress = useRef('');
  /** iOS only: a page load has started, and has neither finished nor failed. */
  const isLoadPending = useRef(false);
  /** The address with which the web view starts. A new `viewKey` replaces the whole view. */
  const [source, setSource] = useState({viewKey: 0, address, start: address});
  const start = source.address === address ? source.start : address;

  function showPage(state: PageState) {
    currentPage.current = state;
    inView.current = [state.address];
    onNavigate(state);
  }

  function keepCurrentPage(address = '') {
    if (currentPage.current) {
      inView.current = [address || currentPage.current.address];
      onNavigate({...currentPage.current, inView: inView.current, isLoading: false});
    }
  }

  // iOS may open a link in another app. The web view then never reports the end of that load.
  const handleReturn = useEffectEvent(() => {
    if (isLoadPending.current && currentPage.current) {
      isLoadPending.current = false;
      onLoadEnd(true);
      keepCurrentPage();
    }
  });
  useEffect(() => onReturn(() => handleReturn()), []);

  /** Until the first page has loaded, any site is allowed, because the first address may redirect. */
  const getAllowedSites = () =>
    mayLeaveSite || !currentPage.current ? undefined : [address, currentPage.current.address];

  const getCurrentAddress = () => currentPage.current?.address || start;
  /** Reopens the current page, for example after the system has ended its process. */
  const reopenPage = (viewKey: number) => setSource({viewKey, address, start: getCurrentAddress()});

  // A script may fail silently unless it ends in a simple value, such as `true`.
  const runScript = (script: string) => view.current?.injectJavaScript(`${script}\n;true;`);
  useImperativeHandle(ref, () => ({
    runScript,
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload() {
      if (failedAddress.current && !LOADABLE.test(failedAddress.current)) {
        // This address would fail again, so reopen the page before it.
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
      // Android's web views can't be used after their page's process has ended, so they are replaced.
      key={source.viewKey}
      onContentProcessDidTerminate={({nativeEvent}) => {
        // A view without an address would reload the first page instead of the current one.
        if (nativeEvent.url || getCurrentAddress() === start) {
          view.current?.reload();
        } else {
          reopenPage(source.viewKey);
        }
      }}
      onError={event => {
        // Keeps the platform's own error page, instead of the package's.
        event.preventDefault();
        const {code, description, url} = event.nativeEvent;
        onError({code, description, address: url});
        failedAddress.current = url;
        isLoadPending.current = false;
        // On iOS, `url` is the page that is still displayed.
        keepCurrentPage(isIPhone ? url : '');
      }}
      onLoad={({nativeEvent}) => {
        isLoadPending.current = false;
        onLoadEnd(true);
        const state = describe(nativeEvent);
        // Android also calls this for a page that failed, so the address comes from `onLoadStart` there.
        showPage(
          isIPhone ? state : {...state, address: currentPage.current?.address || state.address},
        );
      }}
      onLoadProgress={({nativeEvent}) => onLoadProgress(nativeEvent.progress)}
      onLoadStart={({nativeEvent}) => {
        const state = describe(nativeEvent);
        if (isIPhone) {
          // iOS calls this before it sends the request, so the previous page is still displayed.
          isLoadPending.current = true;
          onLoadStart();
          inView.current = [...inView.current, state.address];
          onNavigate({...state, inView: inView.current, isLoading: true});
        } else if (state.isLoading) {
          failedAddress.current = '';
          onLoadStart();
          showPage(state);
        } else {
          // Either the page has changed its address without a load, or Android's error page has appeared.
          const hasFailed = state.address === failedAddress.current;
          showPage(
            hasFailed && currentPage.current
              ? {...state, address: currentPage.current.address}
              : state,
          );
        }
      }}
      onMessage={({nativeEvent}) => onMessage(nativeEvent.data, nativeEvent.url)}
      // A new window would leave the app, so this web view opens the address, if `mayOpen` allows it.
      onOpenWindow={({nativeEvent: {targetUrl}}) => {
        if (interceptNavigation(targetUrl, url => /^https?:/i.test(url))) {
          runScript(`location.assign(${JSON.stringify(targetUrl)})`);
        }
      }}
      onRenderProcessGone={() => reopenPage(source.viewKey + 1)}
      onShouldStartLoadWithRequest={({url, isTopFrame}) => {
        if (isTopFrame === false) {
          return interceptNavigation(url, () => true);
        }
        const isLoadable = !isIPhone || LOADABLE.test(url);
        return interceptNavigation(url, next => mayOpen(next) && isLoadable, getAllowedSites());
      }}
      // Addresses that aren't listed here would open in other apps, without a call of
      // `onShouldStartLoadWithRequest`.
      originWhitelist={['*']}
      ref={view}
      sharedCookiesEnabled={sharesCookies}
      source={{uri: start}}
      userAgent={userAgent}
    />
  );
}
