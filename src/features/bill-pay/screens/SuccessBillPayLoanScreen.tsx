import type {BillerInputType} from '#/api/types/home';
import type {RouteParams} from '#/core/navigation';
import {LoanReceiptScreen} from '#/credit/LoanReceiptScreen';
import {translate} from '#/localisation/i18n';
import {BillIllustration} from '#/svg/illustrations/BillIllustration';
import {PhoneIllustration} from '#/svg/illustrations/PhoneIllustration';
import {PaymentCode} from '../components/PaymentCode';

/** Returns the illustration and the texts for a phone top-up or a bill. */
function getDetails(inputType?: BillerInputType | null, biller = '') {
  if (inputType === 'PHONE_NUMBER') {
    return {
      drawing: <PhoneIllustration />,
      message: translate('airtime_confirmation_title'),
      accountLabel: translate('airtime_confirmation_phone_number'),
    };
  }
  return {
    drawing: <BillIllustration />,
    message: inputType
      ? `${translate('bill_pay_confirmation_title')} ${biller}`
      : translate('bill_pay_confirmation_generic_title'),
    accountLabel: translate('bill_pay_confirmation_account_number'),
  };
}

type SuccessBillPayLoanScreenProps = {route: {params?: RouteParams['SuccessBillPayLoan']}};

/** Confirms that a bill was paid or a top-up was bought. */
export function SuccessBillPayLoanScreen({route}: SuccessBillPayLoanScreenProps) {
  const {beneficiaryAccountId, biller, confirmationReference, inputType, ...terms} =
    route.params ?? {};
  const {accountLabel, drawing, message} = getDetails(inputType, biller);
  return (
    <LoanReceiptScreen
      drawing={drawing}
      message={message}
      recipient={{label: accountLabel, value: beneficiaryAccountId}}
      terms={terms}
    >
      {confirmationReference && <PaymentCode code={confirmationReference} />}
    </LoanReceiptScreen>
  );
}
