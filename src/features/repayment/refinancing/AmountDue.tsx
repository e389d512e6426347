import {StyleSheet, Text, View} from 'react-native';
import {BluePillWithText} from '#/components/badges/BluePillWithText';
import {GrayBackgroundContainerWithTitle} from '#/components/cards/GrayBackgroundContainerWithTitle';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';

type AmountDueProps = {
  amount: string;
  amountWithDiscount: string;
  /** A fraction of the amount: 0.25 means a discount of 25%. */
  discount: number;
};

/** The amount to pay back, before and after the discount. */
export function AmountDue({amount, amountWithDiscount, discount}: AmountDueProps) {
  const hasDiscount = discount > 0;
  return (
    <>
      <GrayBackgroundContainerWithTitle title={translate('loan_refinancing_amount_due')}>
        <Text style={hasDiscount ? styles.struck : textStyles.figure}>{amount}</Text>
      </GrayBackgroundContainerWithTitle>
      {hasDiscount && (
        <GrayBackgroundContainerWithTitle
          title={translate('loan_refinancing_amount_with_discount')}
        >
          <View style={styles.row}>
            <Text style={textStyles.figure}>{amountWithDiscount}</Text>
            <BluePillWithText text={`${(discount * -100).toFixed(2)}%`} />
          </View>
        </GrayBackgroundContainerWithTitle>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  struck: {
    ...textStyles.value,
    color: readableColor(customColors.tavuGray),
    textDecorationLine: 'line-through',
  },
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.spacing1x},
});
