import {View} from 'react-native';
import type {ScheduledInstallment} from '#/api/types/loans';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {translate} from '#/localisation/i18n';
import {type ListedPayment, PaymentRowElement} from '../components/PaymentRowElement';

type PaymentRowsContainerProps = {
  scheduledPayments: ScheduledInstallment[];
  isLoanProcessing: boolean;
};

const toPaymentRow = (
  {key, date, amountDue, isPaid, isProcessing, isOverdue}: ScheduledInstallment,
  isLoanProcessing: boolean,
): ListedPayment => ({
  key,
  dateTitle: date.label,
  dateValue: date.value,
  amountTitle: amountDue.label,
  amountValue: amountDue.value,
  paid: isPaid,
  processing: isProcessing,
  overdue: isOverdue,
  isLoanProcessing,
});

/** The payment schedule of a loan, with the status of each payment. */
export function PaymentRowsContainer({
  scheduledPayments,
  isLoanProcessing,
}: PaymentRowsContainerProps) {
  return (
    <View>
      <RepaymentHeader title={translate('repayment_payment_schedule')} />
      {scheduledPayments.map((payment, index) => (
        <PaymentRowElement
          key={payment.key}
          payment={toPaymentRow(payment, isLoanProcessing)}
          showConnector={index < scheduledPayments.length - 1}
        />
      ))}
    </View>
  );
}
