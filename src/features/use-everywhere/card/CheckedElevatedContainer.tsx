import {StyleSheet, Text, View} from 'react-native';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {RoundIcon} from '#/svg/RoundIcon';
import {spacing} from '#/theme/theme';
import type {CardFaceType} from './UseEverywhereCardDisplay';

const CHECKS = ['first', 'second', 'third'] as const;

/** The advantages of a card, for users who don't have it yet. */
export const CheckedElevatedContainer = ({type}: {type: CardFaceType}) => (
  <ElevatedContainer customStyles={styles.card}>
    <RepaymentHeader title={translate(`${type}_card_order_title`)} />
    <TavuDivider />
    {CHECKS.map(check => (
      <View key={check} style={styles.row}>
        <RoundIcon color={readableBlue} name="check" />
        <View style={styles.texts}>
          <Text style={textStyles.bold}>
            {translate(`${type}_card_order_${check}_check_label`)}
          </Text>
          <Text style={textStyles.body}>
            {translate(`${type}_card_order_${check}_check_value`)}
          </Text>
        </View>
      </View>
    ))}
  </ElevatedContainer>
);

const styles = StyleSheet.create({
  card: {gap: spacing.spacing2x},
  row: {flexDirection: 'row', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 1, gap: spacing.spacingQuarterx},
});
