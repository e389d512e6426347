import {useSelector} from 'react-redux';
import type {BillerInputType} from '#/api/types/home';
import type {RouteParams} from '#/core/navigation';
import {LoanReceiptScreen} from '#/features/repayment/components/LoanReceiptScreen';
import {translate} from '#/localisation/i18n';
import {BillIllustration} from '#/svg/illustrations/BillIllustration';
import {PhoneIllustration} from '#/svg/illustrations/PhoneIllustration';
import {PaymentCode} from '../components/PaymentCode';
import {getBillPayment} from '../paymentSteps';

const BILL = {
  drawing: <BillIllustration />,
  accountLabel: translate('bill_pay_confirmation_account_number'),
};

/** What is said of a payment depends on what was typed or scanned for it. */
function getDetails(inputType: BillerInputType | null, biller = '') {
  switch (inputType) {
    case 'PHONE_NUMBER':
      return {
        drawing: <PhoneIllustration />,
        message: translate('airtime_confirmation_title'),
        accountLabel: translate('airtime_confirmation_phone_number'),
      };
    case 'ACCOUNT_NUMBER':
    case 'BAR_CODE':
      return {...BILL, message: `${translate('bill_pay_confirmation_title')} ${biller}`};
    default:
      return {...BILL, message: translate('bill_pay_confirmation_generic_title')};
  }
}

type SuccessBillPayLoanScreenProps = {route: {params?: RouteParams['SuccessBillPayLoan']}};

/** A bill is paid, or a top-up is on its way. */
export function SuccessBillPayLoanScreen({route}: SuccessBillPayLoanScreenProps) {
  const {
    amount,
    beneficiaryAccountId,
    confirmationReference,
    firstDueDate,
    installments = '',
  } = route.params ?? {};
  const {inputType, selectedBillProduct} = useSelector(getBillPayment);
  const {accountLabel, drawing, message} = getDetails(inputType, selectedBillProduct?.title);
  return (
    <LoanReceiptScreen
      details={[
        {label: accountLabel, value: beneficiaryAccountId},
        {
          label: translate('loan_confirmation_installment_plan'),
          value: `${installments} ${translate('loan_confirmation_installments')}`,
        },
        {label: translate('loan_confirmation_first_due_date'), value: firstDueDate},
        {label: translate('loan_confirmation_amount'), value: amount},
      ]}
      drawing={drawing}
      message={message}
    >
      {confirmationReference && <PaymentCode code={confirmationReference} />}
    </LoanReceiptScreen>
  );
}
