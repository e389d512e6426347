import {useImperativeHandle, useRef, useState} from 'react';
import {Platform} from 'react-native';
import {WebView, type WebViewNavigation} from 'react-native-webview';
import {openAddress} from './openAddress';
import type {PageState, ScriptedPageProps} from './ScriptedPage';

const isIPhone = Platform.OS === 'ios';

/** Calls, mail and chats: the system has apps for them. */
const FOR_SYSTEM = /^(mailto|sms|tel|whatsapp):|^https:\/\/(wa\.me|api\.whatsapp\.com)\//i;

/** An iPhone's page fails at all others, and stays. */
const FOR_PAGE = /^(about|blob|https?):/i;

function handToSystem(address: string): boolean {
  const isForSystem = FOR_SYSTEM.test(address);
  if (isForSystem) {
    // It fails where no app takes the address. The page is still there.
    openAddress(address).catch(() => {});
  }
  return isForSystem;
}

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
}: ScriptedPageProps) {
  const view = useRef<WebView>(null);
  /** The page that is really there. */
  const shown = useRef<PageState>(undefined);
  const [revival, setRevival] = useState({count: 0, first: address, start: address});
  const start = revival.first === address ? revival.start : address;

  // The script has to end in a simple value: with another it may fail silently.
  const runScript = (script: string) => view.current?.injectJavaScript(`${script}\n;true;`);
  useImperativeHandle(ref, () => ({
    runScript,
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));

  const getPlace = () => shown.current?.address || start;
  /** While the app is away the system may end a page: it goes on where it was. */
  const reviveWith = (count: number) => setRevival({count, first: address, start: getPlace()});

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
        if (isIPhone && shown.current) {
          // The page before is still there.
          onNavigate({...shown.current, isLoading: false});
        }
      }}
      onLoad={({nativeEvent}) => {
        onLoadEnd(true);
        shown.current = describe(nativeEvent);
        onNavigate(shown.current);
      }}
      onLoadProgress={({nativeEvent}) => onLoadProgress(nativeEvent.progress)}
      onLoadStart={({nativeEvent}) => {
        // An iPhone tells that it will ask for a page. Android tells that the address has changed,
        // which a page can do without a load.
        const state = {...describe(nativeEvent), isLoading: isIPhone || nativeEvent.loading};
        if (state.isLoading) {
          onLoadStart();
        }
        if (!isIPhone) {
          shown.current = state;
        }
        onNavigate(state);
      }}
      onMessage={({nativeEvent}) => onMessage(nativeEvent.data, nativeEvent.url)}
      // A new window would leave the app. The page itself goes there, and `mayOpen` is asked.
      onOpenWindow={({nativeEvent: {targetUrl}}) => {
        if (!handToSystem(targetUrl) && /^https?:/i.test(targetUrl)) {
          runScript(`location.assign(${JSON.stringify(targetUrl)})`);
        }
      }}
      onRenderProcessGone={() => reviveWith(revival.count + 1)}
      onShouldStartLoadWithRequest={({url, isTopFrame}) => {
        const isFrame = isTopFrame === false;
        const isAllowed = isFrame || (mayOpen(url) && (!isIPhone || FOR_PAGE.test(url)));
        return !handToSystem(url) && isAllowed;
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
