import {StyleSheet, Text, View} from 'react-native';
import type {Money} from '#/api/types/money';
import {IconButton, type IconButtonProps} from '#/components/buttons/IconButton';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {useAnnouncement} from '#/platform/announcement';
import {customColors, spacing} from '#/theme/theme';

const StepperButton = (props: IconButtonProps) => (
  <IconButton {...props} color={readableBlue} size={20} style={styles.button} />
);

interface BillPayQuantityContainerProps {
  selectedQuantity: number;
  updateQuantity: (quantity: number) => void;
  /** The amount for a single item, before it is multiplied by the quantity. */
  finalAmount: Money;
}

/** Lets the user choose the quantity, and shows the total. */
export function BillPayQuantityContainer({
  selectedQuantity,
  updateQuantity,
  finalAmount,
}: BillPayQuantityContainerProps) {
  const total = formatAmount(finalAmount.amountE5 * selectedQuantity);
  return (
    <View style={styles.row}>
      <Text style={textStyles.title}>{translate('bill_pay_quantity')}</Text>
      <StepperButton
        icon="minus"
        label={translate('bill_one_less')}
        onPress={() => updateQuantity(selectedQuantity - 1)}
      />
      <Text
        {...useAnnouncement(`${selectedQuantity}: ${total}`, 'change')}
        style={textStyles.value}
      >
        {selectedQuantity}
      </Text>
      <StepperButton
        icon="plus"
        label={translate('bill_one_more')}
        onPress={() => updateQuantity(selectedQuantity + 1)}
      />
      <Text style={styles.total}>{total}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // On a narrow phone, the total moves to its own line.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  button: {
    borderWidth: 1,
    borderRadius: 22,
    borderColor: customColors.lightGray,
    backgroundColor: customColors.white,
  },
  total: {...textStyles.value, flexGrow: 1, textAlign: 'right'},
});
