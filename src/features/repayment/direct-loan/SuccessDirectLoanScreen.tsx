import type {RouteParams} from '#/core/navigation';
import {LoanReceiptScreen} from '#/credit/LoanReceiptScreen';
import {translate} from '#/localisation/i18n';

type SuccessDirectLoanScreenProps = {route: {params?: RouteParams['SuccessDirectLoan']}};

/** Confirms a cash loan, and shows its terms. */
export function SuccessDirectLoanScreen({route: {params}}: SuccessDirectLoanScreenProps) {
  return (
    <LoanReceiptScreen
      message={translate('loan_confirmation_text')}
      recipient={{label: translate('payment_clabe_or_debit_card'), value: params?.recipientKey}}
      terms={params}
    />
  );
}
