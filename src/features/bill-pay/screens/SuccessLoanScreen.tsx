import type {RouteParams} from '#/core/navigation';
import {LoanReceiptScreen} from '#/credit/LoanReceiptScreen';
import {PaymentCode} from '../components/PaymentCode';

type SuccessLoanScreenProps = {route: {params?: RouteParams['SuccessLoan']}};

/** Shows that a card payment has succeeded after the user confirmed it with their bank. */
export function SuccessLoanScreen({route}: SuccessLoanScreenProps) {
  const {confirmationMessage, confirmationReference} = route.params ?? {};
  return (
    <LoanReceiptScreen message={confirmationMessage}>
      {confirmationReference?.reference && <PaymentCode code={confirmationReference.reference} />}
    </LoanReceiptScreen>
  );
}
