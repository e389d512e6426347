import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {TextButton} from '#/components/buttons/TextButton';
import {GrayBackgroundContainerTextText} from '#/components/cards/GrayBackgroundContainerTextText';
import {GrayBackgroundContainerWithTitle} from '#/components/cards/GrayBackgroundContainerWithTitle';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {ActionComponent} from '#/components/serverActions';
import {CopyTextComponent} from '#/components/text/CopyTextComponent';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {MissingCardScreen} from '../card/MissingCardScreen';
import {getUseEverywhere} from '../selectors';

const ACTIVATION_ACTION = {type: 'PHYSICAL_CARD_ACTIVATE', payload: '', label: ''};

/** Shows the delivery address, date and tracking number of the physical card. */
export function UseEverywhereDeliveryDetailsScreen() {
  const shippingInfo = useSelector(getUseEverywhere).details?.cardShippingInfoContainer;
  if (!shippingInfo) {
    return <MissingCardScreen />;
  }
  const {address, estimatedDeliveryDate, trackingNumber} = shippingInfo;
  const {line1, line2, line3, line4} = address.value;
  return (
    <ScreenWithFooter
      footer={
        <>
          <OutlinedButton
            onPress={() => sendWhatsAppMessageOrEmail()}
            text={translate('use_everywhere_physical_contact_support')}
          />
          <ActionComponent action={ACTIVATION_ACTION}>
            {activate => (
              <TextButton
                onPress={activate}
                text={translate('use_everywhere_physical_force_activate')}
              />
            )}
          </ActionComponent>
        </>
      }
    >
      <ScreenTitle>{translate('use_everywhere_physical_delivery_details')}</ScreenTitle>
      <View style={styles.details}>
        <GrayBackgroundContainerWithTitle title={address.label}>
          <GrayBackgroundContainerTextText text={line1} />
          <GrayBackgroundContainerTextText text={line2} />
          <GrayBackgroundContainerTextText text={line3} />
          <GrayBackgroundContainerTextText text={line4} />
        </GrayBackgroundContainerWithTitle>
        <GrayBackgroundContainerWithTitle title={estimatedDeliveryDate.label}>
          <GrayBackgroundContainerTextText text={estimatedDeliveryDate.value} />
        </GrayBackgroundContainerWithTitle>
        {trackingNumber && (
          <GrayBackgroundContainerWithTitle title={trackingNumber.label}>
            <CopyTextComponent text={trackingNumber.value} />
          </GrayBackgroundContainerWithTitle>
        )}
      </View>
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({details: {gap: spacing.spacing2x}});
