import {StyleSheet, Text} from 'react-native';
import type {BatchFinanceEntry} from '#/api/types/useEverywhere';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {customColors, spacing} from '#/theme/theme';

type BatchFinanceEntryPointProps = {
  entry: BatchFinanceEntry;
  isLoading: boolean;
  onPress: () => void;
};

/** The offer to pay the purchases of a statement in instalments. */
export const BatchFinanceEntryPoint = ({
  entry: {batchFinancedDue, ctaText, originalDue, title},
  isLoading,
  onPress,
}: BatchFinanceEntryPointProps) => (
  <WrappingRow
    end={
      <OutlinedButton
        disabled={isLoading}
        isSmall
        loading={isLoading}
        onPress={onPress}
        text={ctaText}
      />
    }
    style={styles.panel}
  >
    <Text style={textStyles.bold}>{title}</Text>
    <Text style={textStyles.body}>
      {`${formatAmount(originalDue.amountE5)} ${translate('ue_to')} `}
      <Text style={styles.lower}>{formatAmount(batchFinancedDue.amountE5)}</Text>
    </Text>
  </WrappingRow>
);

const styles = StyleSheet.create({
  panel: {padding: spacing.spacingOneAndHalfx, backgroundColor: customColors.tavuLightBlue1},
  lower: {...textStyles.bold, color: readableBlue},
});
