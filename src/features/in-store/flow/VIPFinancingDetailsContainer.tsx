import {StyleSheet, Text, View} from 'react-native';
import type {BadgeType} from '#/api/types/badge';
import {getDisplayBadge} from '#/components/badges/badges';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

type VIPFinancingDetailsContainerProps = {label: string; value: string; badge: BadgeType};

/** Matches a range such as "0% a 12%" or "0% to 12%", but not "0% a 3 meses". */
const RANGE = /^(\S+) (?:a|to) (\S+)$/;

/** The cost of a loan, with a badge. If the cost is a range, the badge is next to the lowest value. */
export function VIPFinancingDetailsContainer({
  label,
  value,
  badge,
}: VIPFinancingDetailsContainerProps) {
  const [, lowEnd = value, highEnd] = RANGE.exec(value) ?? [];
  return (
    <View style={styles.figure}>
      <View style={styles.values}>
        <Text style={[textStyles.value, styles.vip]}>{lowEnd}</Text>
        {getDisplayBadge(badge)}
        {highEnd && <Text style={textStyles.value}>- {highEnd}</Text>}
      </View>
      <Text style={[textStyles.caption, styles.label]}>{label}</Text>
    </View>
  );
}

export const vipColor = darkenForWhiteText(customColors.vip);

const styles = StyleSheet.create({
  figure: {alignItems: 'flex-end'},
  values: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: spacing.spacingHalfx,
  },
  vip: {color: vipColor},
  label: {textAlign: 'right'},
});
