import {StyleSheet, Text} from 'react-native';
import type {BillToPay} from '#/api/types/billPay';
import {BluePillWithText} from '#/components/badges/BluePillWithText';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {RightListArrow} from '#/components/cards/listArrows';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';
import {BillerIcon} from '../../components/BillerIcon';
import {openBill} from '../openBill';

const getDate = ({dueAtFormatted, paidAtFormatted, status}: BillToPay) =>
  (status === 'PAID' && paidAtFormatted) || dueAtFormatted;

/** A bill in a list. A press opens the payment if the bill is due, and otherwise the bill's details. */
export function BillToPayItem({billToPay}: {billToPay: BillToPay}) {
  const {billerProduct} = billToPay.billerProductToRemind;
  const texts = [billToPay.formattedAmount.displayValue, getDate(billToPay)];
  return (
    <MultiplatformPressable onPress={() => openBill(billToPay)}>
      <ElevatedContainer customStyles={styles.card}>
        <BillerIcon thumbnail={billerProduct.thumbnail} />
        <WrappingRow
          end={
            billToPay.status === 'CREATED' ? (
              <Text style={styles.pay}>{translate('bill_to_pay_item_cta')}</Text>
            ) : (
              <RightListArrow overrideStyle={styles.arrow} />
            )
          }
          style={styles.texts}
        >
          <Text style={textStyles.title}>{billerProduct.title}</Text>
          <Text style={textStyles.body}>{texts.filter(Boolean).join(' · ')}</Text>
          {billToPay.billPayment && (
            <BluePillWithText text={translate('bill_pay_hub_paid_with_tavu')} />
          )}
        </WrappingRow>
      </ElevatedContainer>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    padding: spacing.spacingOneAndHalfx,
  },
  texts: {flex: 1},
  pay: {
    ...textStyles.bold,
    overflow: 'hidden',
    paddingHorizontal: spacing.spacing2x,
    paddingVertical: spacing.spacing1x,
    borderRadius: spacing.spacing3x,
    backgroundColor: readableBlue,
    color: colors.surface,
  },
  arrow: {alignSelf: 'center'},
});
