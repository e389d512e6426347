import type {RouteParams} from '#/core/navigation';
import {LoanReceiptScreen} from '#/credit/LoanReceiptScreen';
import {PaymentCode} from '../components/PaymentCode';
import {listPayee} from '../listPayee';

type SuccessLoanScreenProps = {route: {params?: RouteParams['SuccessLoan']}};

/** Shows that a card payment has succeeded after the user confirmed it with their bank. */
export function SuccessLoanScreen({route}: SuccessLoanScreenProps) {
  const {confirmationMessage, confirmationReference, ...payment} = route.params ?? {};
  return (
    <LoanReceiptScreen message={confirmationMessage} recipient={listPayee(payment)} terms={payment}>
      {confirmationReference?.reference && <PaymentCode code={confirmationReference.reference} />}
    </LoanReceiptScreen>
  );
}
