import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {BreakdownLine} from '#/api/types/loanOffer';
import {BadgesV2Container} from '#/components/badges/BadgesV2Container';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

type BreakdownRowProps = Omit<BreakdownLine, 'bluePillText'> & {
  isBlue?: boolean;
  /** Whether the value is the sum of the rows above. */
  isTotal?: boolean;
  /** An icon or a short coloured label before the value. */
  pill?: ReactNode;
};

export function BreakdownRow({
  label,
  value,
  strikeThroughLabel = false,
  strikeThroughValue = false,
  badgesV2,
  isBlue,
  isTotal,
  pill,
}: BreakdownRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.start}>
        <Text style={[textStyles.body, strikeThroughLabel && styles.struck]}>{label}</Text>
        {!!badgesV2?.length && <BadgesV2Container badges={badgesV2} />}
      </View>
      {pill}
      <Text
        style={[
          isTotal ? textStyles.value : textStyles.bold,
          styles.value,
          isBlue && styles.blue,
          strikeThroughValue && styles.struck,
        ]}
      >
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: spacing.spacingHalfx,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacing1x,
  },
  // A value that doesn't fit beside the label wraps below it.
  start: {
    flexGrow: 1,
    flexBasis: '40%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.spacing1x,
  },
  value: {maxWidth: '100%', marginLeft: 'auto', textAlign: 'right'},
  blue: {color: readableBlue},
  struck: {textDecorationLine: 'line-through', color: readableColor(customColors.tavuGray)},
});
