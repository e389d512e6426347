import type {PaymentDetails, PaymentHeader} from '#/api/types/payments';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {showAmount} from '#/localisation/money';
import {HorizontalActionBar} from '../components/HorizontalActionBar';
import {LoanNoticeActionBar} from '../components/LoanNoticeActionBar';

type NextPaymentProps = {
  paymentHeader: PaymentHeader;
  /** Its parts, once they are loaded. */
  details?: PaymentDetails;
};

const nameLoans = ({section}: PaymentDetails): string =>
  [...new Set(section.payments.map(({title}) => title))].join(', ');

const openPayment = () => navigate({routeName: 'MakePaymentSingleOption'});

/**
 * The next payment, or the whole debt if the back end suggests no payment, and anything that needs
 * attention.
 */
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
        rightTitle={showAmount(totalDue.amount.amountE5)}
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
