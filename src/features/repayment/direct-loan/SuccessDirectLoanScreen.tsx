import type {RouteParams} from '#/core/navigation';
import {LoanReceiptScreen} from '#/credit/LoanReceiptScreen';
import {translate} from '#/localisation/i18n';

type SuccessDirectLoanScreenProps = {route: {params?: RouteParams['SuccessDirectLoan']}};

/** The money is on its way. */
export function SuccessDirectLoanScreen({route: {params}}: SuccessDirectLoanScreenProps) {
  return (
    <LoanReceiptScreen
      message={translate('loan_confirmation_text')}
      recipient={[{label: translate('payment_clabe_or_debit_card'), value: params?.recipientKey}]}
      terms={params}
    />
  );
}
