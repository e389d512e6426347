import {StyleSheet, Text, View} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {openOttFlow} from '../../ott/ottFlow';

type DeepLinkAppSectionProps = {
  merchantName: string;
  /** Records that the user pays in the merchant's app. */
  emitAppOnlyClicked: () => void;
};

/** Lets the user create a one-time card, to pay with it in the merchant's own app. */
export function DeepLinkAppSection({merchantName, emitAppOnlyClicked}: DeepLinkAppSectionProps) {
  function createCard() {
    emitAppOnlyClicked();
    openOttFlow({screen: 'OTTAmountEntry', title: `${merchantName} x Tavu`});
  }
  return (
    <ElevatedContainer customStyles={styles.card}>
      <RepaymentHeader title={translate('app_link_title', {merchantName})} />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={[textStyles.bold, {color: readableBlue}]}>
            {translate('app_link_subheader')}
          </Text>
          <Text style={textStyles.body}>{translate('app_link_description')}</Text>
        </View>
        <FlatButton isSmall onPress={createCard} text={translate('app_link_button')} />
      </View>
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {gap: spacing.spacing2x},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing2x},
  texts: {flex: 1, gap: spacing.spacingQuarterx},
});
