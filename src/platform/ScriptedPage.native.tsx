import {useImperativeHandle, useRef} from 'react';
import {WebView} from 'react-native-webview';
import type {ScriptedPageProps} from './ScriptedPage';

const IOS_OFFLINE = -1009;
const ANDROID_OFFLINE = 'ERR_INTERNET_DISCONNECTED';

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
  // The script has to end in a simple value: with another it may fail silently.
  const runScript = (script: string) => view.current?.injectJavaScript(`${script}\n;true;`);
  useImperativeHandle(ref, () => ({
    runScript,
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <WebView
      androidLayerType="hardware"
      javaScriptCanOpenWindowsAutomatically
      onError={event => {
        // Keeps the platform's own error page, instead of the package's.
        event.preventDefault();
        const {code, description, url} = event.nativeEvent;
        const isOffline = code === IOS_OFFLINE || description.includes(ANDROID_OFFLINE);
        onError({code, description, address: url, isOffline});
      }}
      onLoad={() => onLoadEnd(true)}
      onLoadProgress={({nativeEvent}) => onLoadProgress(nativeEvent.progress)}
      onLoadStart={onLoadStart}
      onMessage={({nativeEvent}) => onMessage(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={({url, loading, canGoBack, canGoForward}) =>
        onNavigate({address: url, isLoading: loading, canGoBack, canGoForward})
      }
      // A new window would leave the app. The page itself goes there, and `mayOpen` is asked.
      onOpenWindow={({nativeEvent: {targetUrl}}) => {
        if (/^https?:/i.test(targetUrl)) {
          runScript(`location.assign(${JSON.stringify(targetUrl)})`);
        }
      }}
      onShouldStartLoadWithRequest={({url}) => mayOpen(url)}
      // An address that is not listed would be handed to the system before we are asked.
      originWhitelist={['*']}
      ref={view}
      sharedCookiesEnabled={sharesCookies}
      source={{uri: address}}
      userAgent={userAgent}
    />
  );
}
