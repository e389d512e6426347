import type {PaymentDetails, PaymentHeader} from '#/api/types/payments';
import {navigate} from '#/core/navigation';
import {HorizontalActionBar} from '../components/HorizontalActionBar';
import {LoanNoticeActionBar} from '../components/LoanNoticeActionBar';

type NextPaymentProps = {
  paymentHeader: PaymentHeader;
  /** Its parts, once they are loaded. */
  details?: PaymentDetails;
};

const nameLoans = ({section}: PaymentDetails): string =>
  [...new Set(section.payments.map(({title}) => title))].join(', ');

/** The next payment, and anything that needs attention. The screen it leads to looks for both anew. */
export const NextPayment = ({paymentHeader: {header, notice}, details}: NextPaymentProps) => (
  <>
    {header && (
      <HorizontalActionBar
        buttonText={header.action.label}
        leftContent={header.dateLabel}
        leftTitle={header.dateValue ?? ''}
        onClick={() => navigate({routeName: 'MakePaymentSingleOption'})}
        rightContent={header.amountLabel}
        rightTitle={header.amountValue.displayValue}
        subject={details ? nameLoans(details) : ''}
      />
    )}
    {notice && <LoanNoticeActionBar notice={notice} />}
  </>
);
