import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {WebPage} from '#/platform/WebPage';
import {colors} from '#/theme/theme';
import {handleUrlExternally, isWebAddress} from './handleUrlExternally';
import {isInsidePage} from './isInsidePage';

const USER_AGENT = 'Mozilla/5.0 (Windows NT 6.1; WOW64; Trident/7.0; AS; rv:11.0) like Gecko';

type TavuWebViewProps = {
  url: string;
  /** Opens what is not under `url` outside of the app. */
  handleUrlsExternally?: boolean;
};

export function TavuWebView({url, handleUrlsExternally = false}: TavuWebViewProps) {
  const [loading, setLoading] = useState(true);

  function mayOpen(address: string): boolean {
    if (handleUrlsExternally && !isInsidePage(url, address)) {
      setLoading(false);
      handleUrlExternally(address);
      return false;
    }
    return isWebAddress(address);
  }
  return (
    <View style={styles.view}>
      <WebPage
        address={url}
        mayOpen={mayOpen}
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
