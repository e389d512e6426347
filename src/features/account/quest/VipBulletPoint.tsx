import {StyleSheet, Text, View} from 'react-native';
import type {LabelledText} from '#/api/types/money';
import {textColorOnGold} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {RoundIcon} from '#/svg/RoundIcon';
import {fonts, spacing} from '#/theme/theme';

/** A list item with a VIP benefit, or with a condition for keeping the benefits. */
export const VipBulletPoint = ({benefit}: {benefit: LabelledText}) => (
  <View style={styles.row}>
    <RoundIcon color={VIP_GOLD} iconColor={textColorOnGold} name="check" size={24} />
    <View style={styles.texts}>
      <Text style={[textStyles.label, fonts.medium]}>{benefit.label}</Text>
      <Text style={textStyles.body}>{benefit.value}</Text>
    </View>
  </View>
);

const VIP_GOLD = '#F4C970';

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 1, gap: spacing.spacingQuarterx},
});
