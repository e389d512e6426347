import {StackActions} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {TextButton} from '#/components/buttons/TextButton';
import {PromotionBanners} from '#/components/messages/PromotionBanners';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {navigate, navigationRef, type RouteParams} from '#/core/navigation';
import {useFailure} from '#/core/useIsFetching';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {InStoreAppSection} from '../../components/InStoreAppSection';
import {MissingCardButton} from '../../components/MissingCardButton';
import {MerchantDetailsContainer} from '../../flow/MerchantDetailsContainer';
import {
  clearAppOnlyClicked,
  fetchInStoreLoans,
  getMerchantDetails,
  setAppOnlyClicked,
} from '../../ott/actions';
import {openOttFlow} from '../../ott/ottFlow';
import {
  getDirectIntegration,
  getFlowTitle,
  getHasOwnApp,
  getOtt,
  getPurchaseWithoutCard,
  getShownMerchantName,
  isPinkOttDisplayActive,
} from '../../ott/selectors';
import {BlockedEntry} from './BlockedEntry';
import {NoMerchant} from './NoMerchant';
import {OnlineAppSection} from './OnlineAppSection';

type MerchantParams = {params: RouteParams['MerchantIntegration']};

/** A merchant's screen. Explains how to buy there, and starts a purchase. */
export function StartDirectIntegrationScreen({route: {params}}: {route: MerchantParams}) {
  const {url} = useSelector(getDirectIntegration);
  const {merchantUuid} = useSelector(getOtt);
  return params.inStore || merchantUuid || url ? <Merchant params={params} /> : <NoMerchant />;
}

function Merchant({params}: MerchantParams) {
  const {inStore = false} = params;
  const dispatch = useDispatch();
  const {isOTT, productIcon} = useSelector(getDirectIntegration);
  const {merchantDetails: details, merchantUuid} = useSelector(getOtt);
  const failure = useFailure('merchant');
  const merchantName = useSelector(getShownMerchantName);
  const flowTitle = useSelector(getFlowTitle);
  const hasOwnApp = useSelector(getHasOwnApp);
  const showPinkOtt = useSelector(isPinkOttDisplayActive);
  const isCardMissing = Boolean(useSelector(getPurchaseWithoutCard));
  const hasWebsite = !inStore && !details?.appOnly;
  const mode = isCardMissing ? 'text' : 'contained';

  // A link to a merchant sets new `params`. This refetches the merchant, even if it is already open.
  const fetchMerchant = useCallback(() => {
    dispatch(getMerchantDetails());
    if (params.inStore && merchantUuid) {
      dispatch(fetchInStoreLoans({merchantUuid}));
    }
  }, [dispatch, merchantUuid, params]);
  useEffect(fetchMerchant, [fetchMerchant]);

  const createCard = () =>
    openOttFlow({screen: 'OTTAmountEntry', title: flowTitle, params: {inStore}});
  function goToShop() {
    // An abandoned purchase in the merchant's app may have set this flag.
    dispatch(clearAppOnlyClicked());
    // Replace this screen, so that closing the website returns to the screen where the user chose the
    // merchant.
    navigationRef.dispatch(StackActions.replace('IntegrationWebview', params));
  }

  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.content}>
        {details?.blockEntryContainer && (
          <BlockedEntry merchantIcon={productIcon} notice={details.blockEntryContainer} />
        )}
        <PromotionBanners banners={details?.promotionBanners ?? []} />
        {!details && failure ? (
          <RetryNotice {...failure} onRetry={fetchMerchant} />
        ) : (
          <MerchantDetailsContainer
            badge={details?.badge}
            bottomLeftLabel={details?.purchasingPower?.label}
            bottomLeftValue={details?.purchasingPower?.value.displayValue}
            bottomRightLabel={details?.financingDetails?.label}
            bottomRightValue={details?.financingDetails?.value}
            inStore={inStore}
            installmentsWithFee={details?.installmentsWithFee}
            isOTT={isOTT}
            maxNumberInstallmentsLabel={details?.maxInstallmentsLabel}
            merchantName={merchantName}
            productIcon={productIcon}
            showEducation
            showPinkOtt={showPinkOtt}
          />
        )}
        {inStore ? (
          <InStoreAppSection />
        ) : (
          <OnlineAppSection
            emitAppOnlyClicked={() => dispatch(setAppOnlyClicked(true))}
            isLoading={!details && !failure}
            name={merchantName}
            showDeepLink={hasOwnApp}
          />
        )}
      </ScrollView>
      {(inStore || hasWebsite || isCardMissing) && (
        <ScreenFooter>
          <MissingCardButton />
          {inStore && (
            <FlatButton
              mode={mode}
              onPress={createCard}
              text={translate('in_store_purchase_button')}
            />
          )}
          {hasWebsite && (
            <FlatButton
              disabled={Boolean(details?.blockEntryContainer)}
              mode={mode}
              onPress={goToShop}
              text={translate('ott_education_purchase')}
            />
          )}
          {hasWebsite && isOTT && (
            <TextButton
              onPress={() => navigate({routeName: 'VirtualCardsEducation'})}
              text={translate('interstitial_screen_learn_more')}
            />
          )}
        </ScreenFooter>
      )}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing2x, padding: spacing.gutter},
});
