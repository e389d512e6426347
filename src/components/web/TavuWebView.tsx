import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {Spinner} from '#/components/messages/Spinner';
import {translate} from '#/localisation/i18n';
import {WebPage} from '#/platform/WebPage';
import {colors} from '#/theme/theme';
import {handleUrlExternally, isWebAddress} from './handleUrlExternally';
import {isInsidePage} from './isInsidePage';

const USER_AGENT = 'Mozilla/5.0 (Windows NT 6.1; WOW64; Trident/7.0; AS; rv:11.0) like Gecko';

type TavuWebViewProps = {
  url: string;
  /** Whether links open outside of the app, except links to `url` and the pages below it. */
  handleUrlsExternally?: boolean;
};

export function TavuWebView({url, handleUrlsExternally = false}: TavuWebViewProps) {
  const [loading, setLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);

  function mayOpen(address: string): boolean {
    if (handleUrlsExternally && !isInsidePage(url, address)) {
      setLoading(false);
      handleUrlExternally(address);
      return false;
    }
    return isWebAddress(address);
  }
  if (hasFailed) {
    return (
      <ErrorScreen
        canRetry
        errorMessage={translate('webview_error_title')}
        onRetry={() => setHasFailed(false)}
      />
    );
  }
  return (
    <View style={styles.view}>
      <WebPage
        address={url}
        mayOpen={mayOpen}
        onError={() => setHasFailed(true)}
        onLoadEnd={() => setLoading(false)}
        onLoadStart={() => setLoading(true)}
        userAgent={USER_AGENT}
      />
      {loading && (
        <View style={styles.loader}>
          <Spinner size="small" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: {flex: 1, backgroundColor: colors.surface},
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
