import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {VirtualCard} from '#/api/types/inStore';
import {DirectionalContainerWithLeftSideline} from '#/components/cards/DirectionalContainerWithLeftSideline';
import {navigateByName} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {CardDetailsContainer} from './CardDetailsContainer';
import {GoogleWalletButton} from './GoogleWalletButton';
import type {EmitEvent} from './openWallet';
import {VirtualCardVisualization} from './VirtualCardVisualization';

type VirtualCardVisualizationWithDetailsProps = {
  virtualCardDetails: VirtualCard;
  virtualCardAmount: string;
  /** Whether the card is for payments in physical shops. */
  inStore?: boolean;
  showPinkOtt?: boolean;
  isPushProvisioningEnabled?: boolean;
  isPreAuthCardTokenized?: boolean;
  isPreAuthCardLoading?: boolean;
  tokenizeVirtualCard?: () => void;
  emitEventAnalytics?: EmitEvent;
  merchant?: string;
  fullAddress?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A virtual card, followed by further details that a shop may ask for. */
export function VirtualCardVisualizationWithDetails({
  virtualCardDetails,
  virtualCardAmount,
  inStore = false,
  showPinkOtt = false,
  isPushProvisioningEnabled = false,
  isPreAuthCardTokenized = false,
  isPreAuthCardLoading = false,
  tokenizeVirtualCard,
  emitEventAnalytics,
  merchant = '',
  fullAddress = '',
  containerStyle = styles.container,
}: VirtualCardVisualizationWithDetailsProps) {
  // On other phones, the card only pays on web pages, which ask for the name and the address.
  const isForWallet = inStore && devicePlatformIs('android');
  const amount = {leftTitle: translate('card_details_amount'), leftSubtitle: virtualCardAmount};
  return (
    <View style={containerStyle}>
      <VirtualCardVisualization
        amount={virtualCardAmount}
        cardNumber={virtualCardDetails.cardNumber}
        cvv2={virtualCardDetails.cvv2}
        inStore={inStore}
        isPushProvisioningEnabled={isPushProvisioningEnabled}
        showPinkOtt={showPinkOtt}
        validDate={virtualCardDetails.validDate}
      />
      {inStore && isPushProvisioningEnabled ? (
        <>
          <GoogleWalletButton
            emitEventAnalytics={emitEventAnalytics}
            isPreAuthCardLoading={isPreAuthCardLoading}
            isPreAuthCardTokenized={isPreAuthCardTokenized}
            tokenizeVirtualCard={tokenizeVirtualCard}
          />
          <CardDetailsContainer
            {...amount}
            inStore
            rightSubtitle={virtualCardDetails.expiryDate ?? ''}
            rightTitle={translate('pre_auth_expires_at')}
          />
          <DirectionalContainerWithLeftSideline
            leftSidelineElement={<Icon color={customColors.tavuBlue} name="help" />}
            middleText={translate('pre_auth_education_title')}
            onPress={() => navigateByName('PreAuthInstructions')}
          />
        </>
      ) : (
        <CardDetailsContainer
          {...amount}
          rightSubtitle={merchant}
          rightTitle={translate('card_details_store')}
        />
      )}
      {!isForWallet && (
        <CardDetailsContainer
          leftSubtitle={virtualCardDetails.name ?? ''}
          leftTitle={translate('card_details_name')}
          rightSubtitle={fullAddress}
          rightTitle={translate('card_details_address')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({container: {gap: spacing.spacing2x, padding: spacing.gutter}});
