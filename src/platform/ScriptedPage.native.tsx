import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {Platform} from 'react-native';
import {WebView, type WebViewNavigation} from 'react-native-webview';
import {interceptNavigation} from './interceptNavigation';
import {onReturn} from './onReturn';
import type {PageState, ScriptedPageProps} from './ScriptedPage';

const isIPhone = Platform.OS === 'ios';

/** What a page can load. */
const FOR_PAGE = /^(about|blob|https?):/i;

const describe = ({url, loading, canGoBack, canGoForward}: WebViewNavigation): PageState => ({
  address: url,
  isLoading: loading,
  canGoBack,
  canGoForward,
});

/** Each page of the web that the app shows on a phone. */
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
  /** The last page that was there. */
  const shown = useRef<PageState>(undefined);
  /** An iPhone doesn't tell when a page takes the place of the one before. */
  const inView = useRef<string[]>([]);
  /** Until something else is loaded. */
  const failedAddress = useRef('');
  /** On an iPhone: a page was asked for, and has neither come nor failed. */
  const isAwaited = useRef(false);
  const [revival, setRevival] = useState({count: 0, first: address, start: address});
  const start = revival.first === address ? revival.start : address;

  function follow(state: PageState) {
    shown.current = state;
    inView.current = [state.address];
    onNavigate(state);
  }

  function stay(address = '') {
    if (shown.current) {
      inView.current = [address || shown.current.address];
      onNavigate({...shown.current, inView: inView.current, isLoading: false});
    }
  }

  // An iPhone may open a link in the app of its site, and says nothing more of the page then.
  const handleReturn = useEffectEvent(() => {
    if (isAwaited.current && shown.current) {
      isAwaited.current = false;
      onLoadEnd(true);
      stay();
    }
  });
  useEffect(() => onReturn(() => handleReturn()), []);

  /** The first address may lead to another site by itself. */
  const getOwnSites = () =>
    mayLeaveSite || !shown.current ? undefined : [address, shown.current.address];

  const getPlace = () => shown.current?.address || start;
  /** While the app is away the system may end a page: it goes on where it was. */
  const reviveWith = (count: number) => setRevival({count, first: address, start: getPlace()});

  // The script has to end in a simple value: with another it may fail silently.
  const runScript = (script: string) => view.current?.injectJavaScript(`${script}\n;true;`);
  useImperativeHandle(ref, () => ({
    runScript,
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload() {
      if (failedAddress.current && !FOR_PAGE.test(failedAddress.current)) {
        // It would fail again: the page before is asked for.
        reviveWith(revival.count + 1);
      } else {
        view.current?.reload();
      }
    },
  }));

  return (
    <WebView
      androidLayerType="hardware"
      javaScriptCanOpenWindowsAutomatically
      // On Android the view is lost with its page.
      key={revival.count}
      onContentProcessDidTerminate={({nativeEvent}) => {
        // A view that has forgotten where it was would reload the first page.
        if (nativeEvent.url || getPlace() === start) {
          view.current?.reload();
        } else {
          reviveWith(revival.count);
        }
      }}
      onError={event => {
        // Keeps the platform's own error page, instead of the package's.
        event.preventDefault();
        const {code, description, url} = event.nativeEvent;
        onError({code, description, address: url});
        failedAddress.current = url;
        isAwaited.current = false;
        // An iPhone tells here which page is still there.
        stay(isIPhone ? url : '');
      }}
      onLoad={({nativeEvent}) => {
        isAwaited.current = false;
        onLoadEnd(true);
        const state = describe(nativeEvent);
        // Android says this of a page that fails, too. It has told of all others when they began.
        follow(isIPhone ? state : {...state, address: shown.current?.address || state.address});
      }}
      onLoadProgress={({nativeEvent}) => onLoadProgress(nativeEvent.progress)}
      onLoadStart={({nativeEvent}) => {
        const state = describe(nativeEvent);
        if (isIPhone) {
          // The page has yet to be asked for.
          isAwaited.current = true;
          onLoadStart();
          inView.current = [...inView.current, state.address];
          onNavigate({...state, inView: inView.current, isLoading: true});
        } else if (state.isLoading) {
          failedAddress.current = '';
          onLoadStart();
          follow(state);
        } else {
          // A page has changed its address without a load, or Android's own page tells of a failure.
          const hasFailed = state.address === failedAddress.current;
          follow(hasFailed && shown.current ? {...state, address: shown.current.address} : state);
        }
      }}
      onMessage={({nativeEvent}) => onMessage(nativeEvent.data, nativeEvent.url)}
      // A new window would leave the app. The page itself goes there, and `mayOpen` is asked.
      onOpenWindow={({nativeEvent: {targetUrl}}) => {
        if (interceptNavigation(targetUrl, url => /^https?:/i.test(url))) {
          runScript(`location.assign(${JSON.stringify(targetUrl)})`);
        }
      }}
      onRenderProcessGone={() => reviveWith(revival.count + 1)}
      onShouldStartLoadWithRequest={({url, isTopFrame}) => {
        if (isTopFrame === false) {
          return interceptNavigation(url, () => true);
        }
        const isForPage = !isIPhone || FOR_PAGE.test(url);
        return interceptNavigation(url, next => mayOpen(next) && isForPage, getOwnSites());
      }}
      // An address that is not listed would be handed to the system before we are asked.
      originWhitelist={['*']}
      ref={view}
      sharedCookiesEnabled={sharesCookies}
      source={{uri: start}}
      userAgent={userAgent}
    />
  );
}
