import {StyleSheet, Text, View} from 'react-native';
import type {LabelValuePair} from '#/api/types/money';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

type AmountOverviewLabelValuePairProps = {
  pair: LabelValuePair;
  /** For the amount that matters most. */
  highlightValue?: boolean;
  /** Whether the amount may still change. */
  isProcessing?: boolean;
};

/** A line of a summary. */
export function AmountOverviewLabelValuePair({
  pair,
  highlightValue = false,
  isProcessing = false,
}: AmountOverviewLabelValuePairProps) {
  return (
    <View style={styles.row}>
      <Text style={[textStyles.body, styles.label]}>{pair.label}</Text>
      <Text
        style={[
          textStyles.title,
          highlightValue && styles.highlighted,
          highlightValue && isProcessing && styles.processing,
        ]}
      >
        {pair.value.displayValue}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'baseline', gap: spacing.spacing1x},
  label: {flex: 1},
  highlighted: {...textStyles.figure, color: readableBlue},
  processing: {color: readableColor(customColors.tavuGray)},
});
