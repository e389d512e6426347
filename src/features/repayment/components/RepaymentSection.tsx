import {View} from 'react-native';
import type {PaymentRow} from '#/api/types/payments';
import {usePaymentRows} from './usePaymentRows';

type RepaymentSectionProps = {payments: PaymentRow[]; isUpcomingPayments: boolean};

/** A short list of payments. */
export function RepaymentSection({payments, isUpcomingPayments}: RepaymentSectionProps) {
  const renderRow = usePaymentRows(isUpcomingPayments, payments);
  return <View>{payments.map((item, index) => renderRow({index, item}))}</View>;
}
