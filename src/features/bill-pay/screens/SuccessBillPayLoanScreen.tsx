import type {BillerInputType} from '#/api/types/home';
import type {RouteParams} from '#/core/navigation';
import {LoanReceiptScreen} from '#/credit/LoanReceiptScreen';
import {translate} from '#/localisation/i18n';
import {BillIllustration} from '#/svg/illustrations/BillIllustration';
import {PhoneIllustration} from '#/svg/illustrations/PhoneIllustration';
import {PaymentCode} from '../components/PaymentCode';
import {listPayee} from '../listPayee';

/** Returns the illustration and the message for a phone top-up or a bill. */
function getDetails(inputType?: BillerInputType | null, biller = '') {
  if (inputType === 'PHONE_NUMBER') {
    return {
      drawing: <PhoneIllustration />,
      message: translate('airtime_confirmation_title'),
    };
  }
  return {
    drawing: <BillIllustration />,
    message: inputType
      ? `${translate('bill_pay_confirmation_title')} ${biller}`
      : translate('bill_pay_confirmation_generic_title'),
  };
}

type SuccessBillPayLoanScreenProps = {route: {params?: RouteParams['SuccessBillPayLoan']}};

/** Confirms that a bill was paid or a top-up was bought. */
export function SuccessBillPayLoanScreen({route}: SuccessBillPayLoanScreenProps) {
  const {confirmationReference, ...payment} = route.params ?? {};
  const {drawing, message} = getDetails(payment.inputType, payment.biller);
  return (
    <LoanReceiptScreen
      drawing={drawing}
      message={message}
      recipient={listPayee(payment)}
      terms={payment}
    >
      {confirmationReference && <PaymentCode code={confirmationReference} />}
    </LoanReceiptScreen>
  );
}
