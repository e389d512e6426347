import type {RouteParams} from '#/core/navigation';
import {LoanReceiptScreen} from '#/credit/LoanReceiptScreen';
import {translate} from '#/localisation/i18n';
import {PaymentCode} from '../components/PaymentCode';

type SuccessLoanScreenProps = {route: {params?: RouteParams['SuccessLoan']}};

/** A bill is paid, after the user has confirmed it with their card's bank. */
export function SuccessLoanScreen({route}: SuccessLoanScreenProps) {
  const {biller, confirmationMessage, confirmationReference, ...terms} = route.params ?? {};
  return (
    <LoanReceiptScreen
      message={confirmationMessage}
      recipient={biller ? {label: translate('payment_provider'), value: biller} : undefined}
      terms={terms}
    >
      {confirmationReference?.reference && <PaymentCode code={confirmationReference.reference} />}
    </LoanReceiptScreen>
  );
}
