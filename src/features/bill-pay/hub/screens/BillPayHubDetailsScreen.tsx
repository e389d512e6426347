import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {BillToPay} from '#/api/types/billPay';
import {BluePillWithText} from '#/components/badges/BluePillWithText';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {BreakdownRow} from '#/components/checkout/BreakdownRow';
import {NoProducts} from '#/components/products/NoProducts';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {spacing} from '#/theme/theme';
import {BillerIcon} from '../../components/BillerIcon';
import {getBillPayHub} from '../selectors';

function translateStatus(status: BillToPay['status']): string {
  switch (status) {
    case 'PROCESSING':
      return translate('bill_pay_hub_processing_status');
    case 'PAID':
      return translate('bill_pay_hub_paid_status');
    default:
      return '';
  }
}

/** Returns the details of a bill, one in each line. */
function getLines(bill: BillToPay) {
  const {billPayment, paidAtFormatted} = bill;
  return [
    {label: translate('payment_account_number'), value: bill.billerProductToRemind.accountId},
    {
      label: translate('bill_pay_hub_status'),
      value: translateStatus(bill.status),
      pill: (
        <Icon
          color={readableBlue}
          name={bill.status === 'PAID' ? 'check-circle' : 'clock'}
          size={20}
        />
      ),
    },
    {label: translate('bill_pay_hub_amount'), value: bill.formattedAmount.displayValue},
    {
      label: translate('bill_pay_hub_transaction_date'),
      value: billPayment?.createdAtFormatted || paidAtFormatted,
    },
    {label: translate('bill_pay_hub_transaction_id'), value: billPayment?.transactionId},
  ].flatMap(({value, ...line}) => (value ? {value, ...line} : []));
}

/** The details of a bill that has been paid, or is being paid. */
export function BillPayHubDetailsScreen() {
  const {billPayDetails: bill} = useSelector(getBillPayHub);
  if (!bill) {
    return <NoProducts />;
  }
  const {thumbnail, title} = bill.billerProductToRemind.billerProduct;
  return (
    <ScreenWithFooter>
      <ElevatedContainer customStyles={styles.card}>
        <View style={styles.biller}>
          <BillerIcon thumbnail={thumbnail} />
          <View style={styles.texts}>
            <Text style={textStyles.title}>{title}</Text>
            {bill.billPayment && (
              <BluePillWithText text={translate('bill_pay_hub_paid_with_tavu')} />
            )}
          </View>
        </View>
        <View>
          {getLines(bill).map(line => (
            <BreakdownRow {...line} key={line.label} />
          ))}
        </View>
      </ElevatedContainer>
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({
  card: {gap: spacing.spacing2x},
  biller: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 1, gap: spacing.spacingHalfx},
});
