import type {RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {LoanReceiptScreen} from '../components/LoanReceiptScreen';

type SuccessDirectLoanScreenProps = {route: {params?: RouteParams['SuccessDirectLoan']}};

/** The money is on its way. */
export function SuccessDirectLoanScreen({route: {params}}: SuccessDirectLoanScreenProps) {
  return (
    <LoanReceiptScreen
      message={translate('loan_confirmation_text')}
      recipient={{label: translate('payment_clabe_or_debit_card'), value: params?.recipientKey}}
      terms={params}
    />
  );
}
