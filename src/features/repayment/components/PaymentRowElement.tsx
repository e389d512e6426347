import type {PaymentRow} from '#/api/types/payments';
import {TimelineRow, TimelineRowCheckType} from '#/components/checkout/TimelineRow';
import {translate} from '#/localisation/i18n';

/** A payment in a list. The app sets `paid`, because the back end doesn't send it. */
export type ListedPayment = PaymentRow & {paid?: boolean};

type PaymentRowElementProps = {
  payment: ListedPayment;
  /** If undefined, the row can't be pressed. */
  onClick?: (key: string) => void;
  isLoading?: boolean;
  showConnector?: boolean;
};

function getCheckType({isLoanProcessing, paid, processing, overdue}: ListedPayment) {
  if (isLoanProcessing) {
    return TimelineRowCheckType.PROCESSING;
  }
  if (paid) {
    return TimelineRowCheckType.PAID;
  }
  if (processing) {
    return TimelineRowCheckType.PROCESSING;
  }
  return overdue ? TimelineRowCheckType.OVERDUE : TimelineRowCheckType.UPCOMING;
}

export function PaymentRowElement({payment, ...row}: PaymentRowElementProps) {
  const {amountTitle, amountValue, dateTitle, dateValue, isLoanProcessing, key} = payment;
  return (
    <TimelineRow
      check={getCheckType(payment)}
      leftTitle={dateTitle}
      leftValue={
        isLoanProcessing ? translate('repayment_loan_processing_status') : (dateValue ?? '')
      }
      paymentMethod={payment.paymentMethod}
      rightTitle={amountTitle}
      rightValue={amountValue.displayValue}
      valueKey={key}
      {...row}
    />
  );
}
