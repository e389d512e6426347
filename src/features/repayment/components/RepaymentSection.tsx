import {View} from 'react-native';
import type {PaymentRow} from '#/api/types/payments';
import {usePaymentRows} from './usePaymentRows';

type RepaymentSectionProps = {
  payments: PaymentRow[];
  isUpcomingPayments: boolean;
  /** All of them by default. */
  maxPaymentsShowing?: number;
};

/** A short list of payments. */
export function RepaymentSection({
  payments,
  isUpcomingPayments,
  maxPaymentsShowing,
}: RepaymentSectionProps) {
  const shown = payments.slice(0, maxPaymentsShowing);
  const renderRow = usePaymentRows(isUpcomingPayments, shown);
  return <View>{shown.map((item, index) => renderRow({index, item}))}</View>;
}
