import {StyleSheet, Text} from 'react-native';
import type {LabelValuePair} from '#/api/types/money';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors} from '#/theme/theme';

type AmountOverviewLabelValuePairProps = {
  pair: LabelValuePair;
  /** Shows the amount large and blue. Set this for the most important amount. */
  highlightValue?: boolean;
  /** Shows a highlighted amount in grey, because it may still change. */
  isProcessing?: boolean;
};

/** A row of a summary, with the label on the left and the amount on the right. */
export function AmountOverviewLabelValuePair({
  pair,
  highlightValue = false,
  isProcessing = false,
}: AmountOverviewLabelValuePairProps) {
  return (
    <WrappingRow
      end={
        <Text
          style={[
            textStyles.title,
            highlightValue && styles.highlighted,
            highlightValue && isProcessing && styles.processing,
          ]}
        >
          {pair.value.displayValue}
        </Text>
      }
      style={styles.row}
    >
      <Text style={textStyles.body}>{pair.label}</Text>
    </WrappingRow>
  );
}

const styles = StyleSheet.create({
  row: {alignItems: 'baseline'},
  highlighted: {...textStyles.figure, color: readableBlue},
  processing: {color: readableColor(customColors.tavuGray)},
});
