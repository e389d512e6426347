import {StyleSheet, Text, View} from 'react-native';
import type {BatchFinanceEntry} from '#/api/types/useEverywhere';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {showAmount} from '#/localisation/money';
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
  <View style={styles.panel}>
    <View style={styles.texts}>
      <Text style={textStyles.bold}>{title}</Text>
      <Text style={textStyles.body}>
        {`${showAmount(originalDue.amountE5)} ${translate('ue_to')} `}
        <Text style={styles.lower}>{showAmount(batchFinancedDue.amountE5)}</Text>
      </Text>
    </View>
    <OutlinedButton
      disabled={isLoading}
      isSmall
      loading={isLoading}
      onPress={onPress}
      text={ctaText}
    />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    padding: spacing.spacingOneAndHalfx,
    backgroundColor: customColors.tavuLightBlue1,
  },
  texts: {flex: 1, gap: spacing.spacingQuarterx},
  lower: {...textStyles.bold, color: readableBlue},
});
