import {StyleSheet, Text, View} from 'react-native';
import type {CreditBreakdown} from '#/api/types/account';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {FittingText} from '#/components/text/FittingText';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import {CircularProgress} from './CircularProgress';

type CreditLimitContainerProps = {credit: CreditBreakdown['summary']; progressColor?: string};

/** A gauge that shows what is left of a limit, above the amounts. */
export function CreditLimitContainer({
  credit: {limit, utilization, available, usagePercentage},
  progressColor = customColors.tavuBlue,
}: CreditLimitContainerProps) {
  const columns = [
    {label: translate('payment_credit_limit_title'), amount: limit},
    {
      label: translate('payment_utilization'),
      amount: utilization,
      color: darkenForWhiteText(progressColor),
    },
    {label: translate('payment_available_borrow'), amount: available},
  ];
  return (
    <View style={styles.gauge}>
      <CircularProgress percent={1 - 50 * usagePercentage} progressColor={progressColor} />
      <ElevatedContainer customStyles={styles.amounts}>
        {columns.map(({label, amount, color}, index) => (
          <View key={label} style={[styles.column, index > 0 && styles.separated]}>
            <FittingText style={[textStyles.title, color && {color}]}>
              {amount.displayValue}
            </FittingText>
            <Text style={[textStyles.caption, styles.label]}>{label}</Text>
          </View>
        ))}
      </ElevatedContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: {alignItems: 'center'},
  amounts: {alignSelf: 'stretch', flexDirection: 'row', paddingHorizontal: 0},
  column: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.spacingQuarterx,
    paddingHorizontal: spacing.spacingHalfx,
  },
  separated: {borderLeftWidth: 1, borderLeftColor: '#D9D9D9'},
  label: {textAlign: 'center'},
});
