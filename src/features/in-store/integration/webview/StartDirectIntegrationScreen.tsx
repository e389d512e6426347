import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {WebviewErrorScreen} from '#/components/web/WebviewErrorScreen';
import {navigate, navigateBack, type RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {hideToasts, showToast} from '#/core/toasts';
import {useEffectWhen} from '#/core/useEffectWhen';
import {translate} from '#/localisation/i18n';
import {hardwareBackButton} from '#/platform/hardwareBackButton';
import type {PageState, ScriptedPageHandle} from '#/platform/ScriptedPage';
import {colors} from '#/theme/theme';
import {
  getDirectIntegration,
  getFlowTitle,
  getOtt,
  getShownMerchantName,
  isPinkOttDisplayActive,
} from '../../ott/selectors';
import {DefaultTavuFooter} from './DefaultTavuFooter';
import {TopBar} from './TopBar';
import {VirtualCardFooter} from './VirtualCardFooter';
import {WebviewWithInjection} from './WebviewWithInjection';

const showCardToast = (title: string) => showToast({type: 'success', title, duration: 5000});

/** Closes the website. Its toasts say nothing about the screen below. */
function close() {
  hideToasts();
  return navigateBack();
}

const getIsIntervened = ({bootstrap}: RootState) => Boolean(bootstrap.payload?.interventionState);

type StartDirectIntegrationScreenProps = {route: {params?: RouteParams['IntegrationWebview']}};

/** Shows a merchant's website, with a footer for paying there with Tavu. */
export function StartDirectIntegrationScreen({route}: StartDirectIntegrationScreenProps) {
  const {isOTT, mobileInjectionParameters} = useSelector(getDirectIntegration);
  const {merchantDetails, virtualCard, ...ott} = useSelector(getOtt);
  const merchantName = useSelector(getShownMerchantName);
  const ottFlowTitle = useSelector(getFlowTitle);
  const isIntervened = useSelector(getIsIntervened);
  const showPinkOtt = useSelector(isPinkOttDisplayActive);

  const page = useRef<ScriptedPageHandle>(null);
  const [{canGoBack, canGoForward}, setWebviewNavigationState] = useState<Partial<PageState>>({});
  /** The page's loading progress from 0 to 1. Undefined while no page is loading. */
  const [progress, setProgress] = useState<number>();
  const [inCheckout, setInCheckout] = useState(false);
  const [isTotalUnknown, setIsTotalUnknown] = useState(false);
  const [webviewError, setWebviewError] = useState('');

  useEffectWhen(virtualCard, () => {
    if (merchantDetails?.createCardFastFollow) {
      showCardToast(merchantDetails.createCardFastFollow);
    }
  });

  const handleBackButton = useCallback(
    () =>
      hardwareBackButton.subscribe(() => {
        if (canGoBack) {
          page.current?.goBack();
          return true;
        }
        return close();
      }),
    [canGoBack],
  );
  useFocusEffect(handleBackButton);

  const hasScript = Boolean(mobileInjectionParameters?.injectedJS);
  return (
    <SafeScreen style={styles.screen}>
      <View style={styles.fill}>
        <TopBar
          onBack={canGoBack ? () => page.current?.goBack() : undefined}
          onClose={close}
          onForward={canGoForward ? () => page.current?.goForward() : undefined}
          progress={progress}
          title={merchantName}
        />
        <View style={styles.fill}>
          <WebviewWithInjection
            deepLinkProductUrl={route.params?.deepLinkProductUrl}
            onHandleLoadEnd={() => setProgress(undefined)}
            onHandleLoadStart={() => setProgress(0)}
            onLoadProgress={share => setProgress(share < 1 ? share : undefined)}
            setInCheckout={setInCheckout}
            setIsForceAllowedtoCreateCard={setIsTotalUnknown}
            setWebviewError={setWebviewError}
            setWebviewNavigationState={setWebviewNavigationState}
            showCardInjectionSuccessToast={() =>
              showCardToast(translate('card_injection_description'))
            }
            webViewRef={page}
          />
          {webviewError !== '' && (
            <WebviewErrorScreen
              errorMessage={webviewError}
              onRetry={() => page.current?.reload()}
            />
          )}
        </View>
        {virtualCard ? (
          <VirtualCardFooter
            orderAmount={ott.existingCardAmount}
            ottFlowTitle={ottFlowTitle}
            showPinkOtt={showPinkOtt}
            virtualCard={virtualCard}
          />
        ) : (
          <DefaultTavuFooter
            hasJSInjection={hasScript && !isTotalUnknown}
            inCheckoutPage={inCheckout || !hasScript}
            isIntervened={isIntervened}
            isLoading={ott.isFetchingPlans}
            isOTT={isOTT}
            merchantDetails={merchantDetails}
            open={() => navigate({routeName: 'OTTFlow', params: {title: ottFlowTitle}})}
            ottFlowTitle={ottFlowTitle}
            paymentOptionsAlreadyFetched={ott.paymentOptions.length > 0}
            showPinkOtt={showPinkOtt}
          />
        )}
      </View>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: colors.surface},
  fill: {flex: 1},
});
