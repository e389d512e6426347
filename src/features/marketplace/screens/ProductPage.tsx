import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {Spinner} from '#/components/messages/Spinner';
import {NothingToContinue} from '#/components/screens/laterStep';
import {FooterSpace} from '#/components/screens/ScreenFooter';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {isWebAddress} from '#/components/web/handleUrlExternally';
import {originOf} from '#/components/web/pageAddress';
import {WebviewErrorScreen} from '#/components/web/WebviewErrorScreen';
import type {RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {ScriptedPage, type ScriptedPageHandle} from '#/platform/ScriptedPage';
import {settings} from '#/platform/settings';
import {colors, spacing} from '#/theme/theme';
import {
  createCartWithVariant,
  createCartWithVariantSkipAddressScreen,
  setSelectedProduct,
} from '../actions';
import {createRecentlyViewedProduct, getRecentlyViewed} from '../homeActions';
import {reportInteraction, reportProduct} from '../reportProduct';
import {getMarketplace, getShopperUuid, getShouldSkipAddressScreen} from '../selectors';
import {useMarketplaceAccess} from '../useMarketplaceAccess';

/** The height of the bar with the buy button, which is part of the marketplace's page. */
const PAGE_FOOTER_HEIGHT = 80;

/** Creates a script that sends the app's loading state to the marketplace's page. */
const createLoadingScript = (isLoading: boolean) =>
  `window.receiveMessage && window.receiveMessage('${JSON.stringify({isLoading})}')`;

/**
 * Reads which product variant the user wants to buy from a page's message. Returns undefined if the message
 * is invalid or from another site.
 */
function readVariantId(text: string, sender: string): string | undefined {
  if (originOf(sender) !== originOf(settings.storefrontAddress)) {
    return undefined;
  }
  try {
    const {variantId} = JSON.parse(text);
    return typeof variantId === 'string' && variantId ? variantId : undefined;
  } catch {
    return undefined;
  }
}

type ProductPageProps = {route: {params?: RouteParams['MarketplaceProductPage']}};

/**
 * A product's page on the marketplace's website. When the user buys the product, the app's own checkout
 * opens.
 */
export function ProductPage({route}: ProductPageProps) {
  const {selectedProduct} = useSelector(getMarketplace);
  const {accessToken, isRefused, requestAccess} = useMarketplaceAccess();
  const shopperUuid = useSelector(getShopperUuid);
  const dispatch = useDispatch();

  const handle = route.params?.deepLinkParams?.handle;
  const productUuid = selectedProduct?.uuid;
  useEffect(() => {
    if (handle) {
      // Clear the previously selected product, so that it isn't reported to analytics instead of the linked
      // one.
      dispatch(setSelectedProduct(null));
    } else if (productUuid) {
      dispatch(createRecentlyViewedProduct(productUuid));
      dispatch(getRecentlyViewed());
      reportProduct('VIEW_ITEM');
      reportInteraction('View');
    }
  }, [dispatch, handle, productUuid]);

  const address = handle
    ? `${settings.storefrontAddress}/mx/products/${encodeURIComponent(handle)}`
    : (selectedProduct?.url ?? '');
  if (!isWebAddress(address)) {
    return <NothingToContinue />;
  }
  if (isRefused) {
    return (
      <ErrorScreen
        canRetry
        errorMessage={translate('webview_error_title')}
        onRetry={requestAccess}
      />
    );
  }
  return (
    <View style={styles.screen}>
      {accessToken && shopperUuid ? (
        <StorefrontPage
          address={`${address}?customerExternalId=${shopperUuid}`}
          title={selectedProduct?.name ?? translate('marketplace_entry')}
        />
      ) : (
        <Spinner size="large" style={styles.overlay} />
      )}
    </View>
  );
}

function StorefrontPage({address, title}: {address: string; title: string}) {
  const {errorMessage, isLoading} = useSelector(getMarketplace);
  const shouldSkipAddressScreen = useSelector(getShouldSkipAddressScreen);
  const page = useRef<ScriptedPageHandle>(null);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const dispatch = useDispatch();

  useEffect(() => {
    if (state === 'loaded') {
      page.current?.runScript(createLoadingScript(isLoading));
    }
  }, [isLoading, state]);

  function handleWebviewResponse(text: string, sender: string) {
    const variantId = readVariantId(text, sender);
    if (!variantId) {
      return;
    }
    reportProduct('BEGIN_CHECKOUT');
    const createCart = shouldSkipAddressScreen
      ? createCartWithVariantSkipAddressScreen
      : createCartWithVariant;
    dispatch(createCart({variantId}));
  }

  function retry() {
    setState('loading');
    page.current?.reload();
  }

  return (
    <>
      <ScriptedPage
        address={address}
        mayOpen={isWebAddress}
        onError={() => setState('failed')}
        // If the page can't run scripts, the user can't buy on it, so treat it as failed.
        onLoadEnd={canRunScripts => setState(canRunScripts ? 'loaded' : 'failed')}
        onLoadStart={() => setState('loading')}
        onMessage={handleWebviewResponse}
        ref={page}
        sharesCookies
        title={title}
      />
      <FooterSpace height={PAGE_FOOTER_HEIGHT} />
      {errorMessage !== '' && (
        <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.error}>
          <ErrorLabel>{errorMessage}</ErrorLabel>
        </SafeAreaView>
      )}
      {state === 'loading' && <Spinner size="large" style={styles.overlay} />}
      {state === 'failed' && (
        <WebviewErrorScreen
          errorMessage={translate('webview_error_wifi_description')}
          onRetry={retry}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.surface},
  error: {marginBottom: spacing.spacing1x},
  overlay: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
});
