import {StyleSheet, Text, View} from 'react-native';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {DEFAULT_CTA_MAX_WIDTH} from '#/components/cards/ElevatedContainerWithCTA';
import {SubheaderCard, SubheaderCardPlaceholder} from '#/components/products/SubheaderCard';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {openHub} from '../hub/openBill';
import {BillPayHubGrid} from './BillPayHubGrid';
import {useHomeBills} from './useHomeBills';

const MAX_BILLS = 3;

/** Due and paid bills, shown on the home screen below the services. */
export function EmbeddedBannerEntryPoint() {
  const {due, isFetching, paid} = useHomeBills();
  if (due.length > 0 || paid.length > 0) {
    return (
      <View style={styles.bills}>
        <BillPayHubGrid due={due.slice(0, MAX_BILLS)} paid={paid.slice(0, MAX_BILLS)} />
      </View>
    );
  }
  return (
    <View style={styles.banner}>
      {isFetching ? (
        <SubheaderCardPlaceholder />
      ) : (
        <SubheaderCard icon="receipt" panelColor="#F7F7F7">
          <Text style={[textStyles.bold, styles.text]}>{translate('bph_embedded_banner')}</Text>
          <FlatButtonSmall
            onPress={openHub}
            style={styles.button}
            text={translate('bill_pay_add_button')}
          />
        </SubheaderCard>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the placeholder, so that the layout doesn't shift when a single row of bills has loaded.
  bills: {minHeight: spacing.spacing1x + spacing.spacing11x},
  banner: {paddingHorizontal: spacing.homeScreenPadding, paddingTop: spacing.spacing1x},
  text: {flex: 1},
  button: {maxWidth: DEFAULT_CTA_MAX_WIDTH},
});
