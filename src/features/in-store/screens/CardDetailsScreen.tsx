import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {VirtualCard} from '#/api/types/inStore';
import {EmptyState} from '#/components/messages/EmptyState';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {getDisplayableAddress} from '#/components/virtual-card/getDisplayableAddress';
import type {EmitEvent} from '#/components/virtual-card/openWallet';
import {toDollars} from '#/components/virtual-card/toDollars';
import {VirtualCardVisualizationWithDetails} from '#/components/virtual-card/VirtualCardVisualizationWithDetails';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate, type RouteParams} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {spacing} from '#/theme/theme';
import {AppCtaSection} from '../integration/AppCtaSection';
import {fetchInStoreLoans} from '../ott/actions';
import {
  getCanAddToWallet,
  getDirectIntegration,
  getHasOwnApp,
  getMerchantName,
  getOtt,
  isPinkOttDisplayActive,
} from '../ott/selectors';
import {usePreAuthCard} from '../pre-auth-card/usePreAuthCard';

type CardDetailsScreenProps = {route: {params: RouteParams['OTTCardDetails']}};

export function CardDetailsScreen({route: {params}}: CardDetailsScreenProps) {
  const {existingCardAmount, virtualCard} = useSelector(getOtt);
  const {amount, inStore = false, overrideCard} = params;
  const card = overrideCard ?? virtualCard;
  return (
    <SafeScreen style={styles.screen}>
      {card ? (
        <CardDetails
          amount={amount || toDollars(existingCardAmount)}
          card={card}
          inStore={inStore}
          otherMerchant={params.merchantName}
        />
      ) : (
        // There is no card if a link opens this screen, or if a link starts another purchase while it is
        // open.
        <EmptyState
          actionText={translate('loan_none_open_action')}
          description={translate('card_under_payments_description')}
          onAction={() => navigate({routeName: 'Repayment'})}
          title={translate('nothing_here')}
        />
      )}
    </SafeScreen>
  );
}

type CardDetailsProps = {
  card: VirtualCard;
  amount: string;
  inStore: boolean;
  /** The merchant that the card is for, if another merchant is open. */
  otherMerchant?: string;
};

/** The card's details, with a button that opens the merchant's app or the phone's wallet. */
function CardDetails({card, amount, inStore, otherMerchant}: CardDetailsProps) {
  const dispatch = useDispatch();
  const {merchantDetails} = useSelector(getOtt);
  const {deepLinkUrl} = useSelector(getDirectIntegration);
  const openMerchant = useSelector(getMerchantName) || 'Comerciante Tavu';
  const merchantName = otherMerchant ?? openMerchant;
  const showPinkOtt = useSelector(isPinkOttDisplayActive);
  const canAddToWallet = useSelector(getCanAddToWallet);
  const isForWallet = inStore && (canAddToWallet || devicePlatformIs('android'));
  const isForApp = useSelector(getHasOwnApp) && !inStore && !otherMerchant;
  const preAuthCard = usePreAuthCard();
  const [isWalletSheetOpen, setIsWalletSheetOpen] = useState(false);
  const [hasOpenedWallet, setHasOpenedWallet] = useState(false);
  useHomeAfterPayment(hasOpenedWallet);

  const emitEventAnalytics: EmitEvent = event => dispatch(emitAnalyticEventAction(event));

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <ScreenTitle>{translate('card_details_title')}</ScreenTitle>
          <Text style={textStyles.body}>
            {isForWallet && translate('pre_auth_screen_subtitle')}
            {isForApp && translate('card_details_subtitle', {merchantName})}
            {!isForWallet && !isForApp && translate('ott_card_details_explainer')}
          </Text>
        </View>
        <VirtualCardVisualizationWithDetails
          containerStyle={styles.card}
          emitEventAnalytics={emitEventAnalytics}
          fullAddress={getDisplayableAddress(card.address)}
          inStore={inStore}
          isPreAuthCardLoading={preAuthCard.isLoading}
          isPreAuthCardTokenized={preAuthCard.isInThisWallet}
          isPushProvisioningEnabled={canAddToWallet}
          merchant={merchantName}
          showPinkOtt={showPinkOtt}
          tokenizeVirtualCard={preAuthCard.addToWallet}
          virtualCardAmount={amount}
          virtualCardDetails={card}
        />
      </ScrollView>
      {!(inStore && canAddToWallet) && (
        <AppCtaSection
          amount={amount}
          deepLinkUrl={otherMerchant ? null : deepLinkUrl}
          emitEventAnalytics={emitEventAnalytics}
          hasCard={preAuthCard.isInSomeWallet}
          inStore={inStore}
          merchantDetails={otherMerchant ? null : merchantDetails}
          merchantName={merchantName}
          setClicked={setHasOpenedWallet}
          setShowModal={setIsWalletSheetOpen}
          showModal={isWalletSheetOpen}
        />
      )}
    </>
  );
}

const getIsPaymentProcessing = ({ott}: RootState) =>
  ott.areInStoreLoansCurrent && ott.inStoreLoans.some(({overview}) => overview.isProcessing);

const HOME_DELAY_MS = 1000;

/** Opens the home screen once the user has opened the wallet and the merchant is processing a payment. */
function useHomeAfterPayment(hasOpenedWallet: boolean) {
  const dispatch = useDispatch();
  const {merchantUuid} = useSelector(getOtt);
  useEffect(() => {
    dispatch(fetchInStoreLoans({merchantUuid}));
  }, [dispatch, merchantUuid]);

  const isDone = useSelector(getIsPaymentProcessing) && hasOpenedWallet;
  const goHome = useCallback(() => {
    if (isDone) {
      const timer = setTimeout(() => navigate({routeName: 'Home'}), HOME_DELAY_MS);
      return () => clearTimeout(timer);
    }
  }, [isDone]);
  useFocusEffect(goHome);
}

const styles = StyleSheet.create({
  screen: {justifyContent: 'center'},
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
  texts: {gap: spacing.spacingHalfx},
  card: {gap: spacing.spacing2x},
});
