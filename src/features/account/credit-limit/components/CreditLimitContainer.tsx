import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {CreditBreakdown} from '#/api/types/account';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import {CircularProgress} from './CircularProgress';

type CreditLimitContainerProps = {credit: CreditBreakdown['summary']; progressColor?: string};

/** A credit limit: a gauge of its available part, with the amounts below. */
export function CreditLimitContainer({
  credit: {limit, utilization, available, usagePercentage},
  progressColor = customColors.tavuBlue,
}: CreditLimitContainerProps) {
  const {fontScale} = useWindowDimensions();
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
        {columns.map(({label, amount, color}) => (
          <View key={label} style={[styles.column, {flexBasis: COLUMN_WIDTH * fontScale}]}>
            <Text style={[textStyles.title, color && {color}]}>{amount.displayValue}</Text>
            <Text style={[textStyles.caption, styles.label]}>{label}</Text>
          </View>
        ))}
      </ElevatedContainer>
    </View>
  );
}

/** Wide enough for an amount such as "$15,348.34". */
const COLUMN_WIDTH = 92;

const styles = StyleSheet.create({
  gauge: {alignItems: 'center'},
  amounts: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: spacing.spacing2x,
    overflow: 'hidden',
    paddingHorizontal: 0,
  },
  // Each column has a line on its left. The negative margin hides the line of the first column in each row.
  column: {
    flexGrow: 1,
    marginLeft: -1,
    borderLeftWidth: 1,
    borderLeftColor: '#D9D9D9',
    alignItems: 'center',
    gap: spacing.spacingQuarterx,
    paddingHorizontal: spacing.spacingHalfx,
  },
  label: {textAlign: 'center'},
});
