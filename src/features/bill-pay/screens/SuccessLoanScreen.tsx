import type {RouteParams} from '#/core/navigation';
import {LoanReceiptScreen} from '#/credit/LoanReceiptScreen';
import {PaymentCode} from '../components/PaymentCode';
import {listPayee} from '../listPayee';

type SuccessLoanScreenProps = {route: {params?: RouteParams['SuccessLoan']}};

/** Confirms a payment that the user had to confirm with their card's bank. */
export function SuccessLoanScreen({route}: SuccessLoanScreenProps) {
  const {confirmationMessage, confirmationReference, ...payment} = route.params ?? {};
  return (
    <LoanReceiptScreen message={confirmationMessage} recipient={listPayee(payment)} terms={payment}>
      {confirmationReference?.reference && <PaymentCode code={confirmationReference.reference} />}
    </LoanReceiptScreen>
  );
}
