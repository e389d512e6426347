import type {PaymentHeader} from '#/api/types/payments';
import {navigate} from '#/core/navigation';
import {HorizontalActionBar} from '../components/HorizontalActionBar';
import {LoanNoticeActionBar} from '../components/LoanNoticeActionBar';

/** Shows the next payment and any notice about it. */
export const NextPayment = ({paymentHeader: {header, notice}}: {paymentHeader: PaymentHeader}) => (
  <>
    {header && (
      <HorizontalActionBar
        buttonText={header.action.label}
        leftContent={header.dateLabel}
        leftTitle={header.dateValue ?? ''}
        onClick={() => navigate({routeName: 'MakePaymentSingleOption'})}
        rightContent={header.amountLabel}
        rightTitle={header.amountValue.displayValue}
      />
    )}
    {notice && <LoanNoticeActionBar notice={notice} />}
  </>
);
