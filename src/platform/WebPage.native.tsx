import {WebView} from 'react-native-webview';
import type {WebPageProps} from './WebPage';

export function WebPage({
  address,
  userAgent,
  onLoadStart,
  onLoadEnd,
  onError,
  mayOpen,
}: WebPageProps) {
  return (
    <WebView
      onError={onError}
      onLoadEnd={onLoadEnd}
      onLoadStart={onLoadStart}
      onShouldStartLoadWithRequest={({url, isTopFrame}) => isTopFrame === false || mayOpen(url)}
      // An address that is not listed would be handed to the system before we are asked.
      originWhitelist={['*']}
      sharedCookiesEnabled
      source={{uri: address}}
      userAgent={userAgent}
    />
  );
}
