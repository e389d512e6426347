import type {PaymentDetails, PaymentHeader} from '#/api/types/payments';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {HorizontalActionBar} from '../components/HorizontalActionBar';
import {LoanNoticeActionBar} from '../components/LoanNoticeActionBar';

type NextPaymentProps = {
  paymentHeader: PaymentHeader;
  /** The loans that the payment is for. Undefined until they have loaded. */
  details?: PaymentDetails;
};

const nameLoans = ({section}: PaymentDetails): string =>
  [...new Set(section.payments.map(({title}) => title))].join(', ');

const openPayment = () => navigate({routeName: 'MakePaymentSingleOption'});

/** Shows the next payment and any notice about it. If the back end sends neither, shows the whole debt. */
export const NextPayment = ({
  paymentHeader: {header, notice, totalDue},
  details,
}: NextPaymentProps) => (
  <>
    {!header && !notice && totalDue.amount.amountE5 > 0 && (
      <HorizontalActionBar
        buttonText={translate('charge_pay')}
        leftContent=""
        leftTitle={translate('repayment_total_balance')}
        onClick={openPayment}
        rightContent=""
        rightTitle={formatAmount(totalDue.amount.amountE5)}
      />
    )}
    {header && (
      <HorizontalActionBar
        buttonText={header.action.label}
        leftContent={header.dateLabel}
        leftTitle={header.dateValue ?? ''}
        onClick={openPayment}
        rightContent={header.amountLabel}
        rightTitle={header.amountValue.displayValue}
        subject={details ? nameLoans(details) : ''}
      />
    )}
    {notice && <LoanNoticeActionBar notice={notice} />}
  </>
);
