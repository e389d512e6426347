import {useSelector} from 'react-redux';
import type {RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {LoanReceiptScreen} from '../components/LoanReceiptScreen';
import {getDirectLoan} from './selectors';

type SuccessDirectLoanScreenProps = {route: {params?: RouteParams['SuccessDirectLoan']}};

/** The money is on its way. */
export function SuccessDirectLoanScreen({route}: SuccessDirectLoanScreenProps) {
  const {amount, firstDueDate, installments = ''} = route.params ?? {};
  const {recipientKey} = useSelector(getDirectLoan).createLoanRequest;
  return (
    <LoanReceiptScreen
      details={[
        {label: translate('payment_clabe_or_debit_card'), value: recipientKey},
        {
          label: translate('loan_confirmation_installment_plan'),
          value: `${installments} ${translate('loan_confirmation_installments')}`,
        },
        {label: translate('loan_confirmation_first_due_date'), value: firstDueDate},
        {label: translate('loan_confirmation_amount'), value: amount},
      ]}
      message={translate('loan_confirmation_text')}
    />
  );
}
