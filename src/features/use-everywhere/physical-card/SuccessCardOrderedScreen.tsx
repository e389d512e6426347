import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {navigate} from '#/core/navigation';
import {getAddressState, getProfileName} from '#/features/addresses/selectors';
import {translate} from '#/localisation/i18n';
import {DeliveryIllustration} from '#/svg/illustrations/DeliveryIllustration';
import {spacing} from '#/theme/theme';
import {NothingOpen} from '../transactions/NothingOpen';
import {MexicanAddressContainer} from './MexicanAddressContainer';

/** Confirms the order of a physical card, and shows the delivery address. */
export function SuccessCardOrderedScreen() {
  const name = useSelector(getProfileName);
  const {address} = useSelector(getAddressState);
  if (!address) {
    return <NothingOpen />;
  }
  return (
    <ScreenWithFooter
      footer={
        <ActionButtons
          onPress={() => navigate({routeName: 'UseEverywhere'})}
          onSecondPress={() => sendWhatsAppMessageOrEmail()}
          secondText={translate('use_everywhere_physical_contact_support')}
          text={translate('use_everywhere_physical_finalize')}
        />
      }
    >
      <View style={styles.head}>
        <DeliveryIllustration />
        <ScreenTitle style={styles.title}>
          {translate('use_everywhere_physical_card_is_on_the_way', {0: name})}
        </ScreenTitle>
      </View>
      <MexicanAddressContainer address={address} />
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  head: {alignItems: 'center', gap: spacing.spacing2x},
  title: {textAlign: 'center'},
});
