import {useDispatch} from 'react-redux';
import type {ScheduledPayment} from '#/api/types/loanOffer';
import {PaymentSchedule} from '#/components/checkout/PaymentSchedule';
import {Step} from '#/components/checkout/Step';
import {
  type ReceiptDetail,
  ReceiptScreen,
  type ReceiptScreenProps,
} from '#/components/screens/ReceiptScreen';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {resetThreeDSecureDetails} from '#/credit/actions';
import {translate} from '#/localisation/i18n';

/** The terms of a signed loan, as the back end has formatted them. */
export interface LoanTerms {
  amount?: string;
  /** The number of payments. If everything was paid at once, this, the first date and the schedule are missing. */
  installments?: number;
  firstDueDate?: string;
  schedule?: ScheduledPayment[];
  /** The name of the debit card that is charged. */
  card?: string;
}

type LoanReceiptScreenProps = Pick<ReceiptScreenProps, 'drawing' | 'message' | 'children'> & {
  /** Rows that say who received the money, and for what. */
  recipient: ReceiptDetail[];
  terms?: LoanTerms;
};

function describeLoan({amount, installments, firstDueDate, card}: LoanTerms): ReceiptDetail[] {
  const unit = translate('loan_confirmation_installments', {count: installments});
  return [
    {
      label: translate('loan_confirmation_installment_plan'),
      value: installments ? `${installments} ${unit}` : '',
    },
    {label: translate('loan_confirmation_first_due_date'), value: firstDueDate},
    {label: translate('repayment_payment_method'), value: card},
    {label: translate('loan_confirmation_amount'), value: amount},
  ].filter(({value}) => value);
}

/** Confirms that a loan was signed, and shows its terms. The button opens the home screen. */
export function LoanReceiptScreen({
  recipient,
  terms = {},
  children,
  ...others
}: LoanReceiptScreenProps) {
  const {installments, schedule} = terms;
  const dispatch = useDispatch();

  function finish() {
    dispatch(resetThreeDSecureDetails());
    navigate({routeName: 'Home'});
    dispatch(emitAnalyticEventAction({name: 'PAYMENT_SUCCESS_SCREEN'}));
  }

  return (
    <ReceiptScreen
      {...others}
      buttonText={translate('ui_done')}
      details={[...recipient, ...describeLoan(terms)]}
      detailsTitle={translate(
        installments ? 'loan_confirmation_title' : 'repayment_payment_details',
      )}
      onButtonPress={finish}
      title={translate('loan_success_title')}
    >
      {children}
      {schedule && (
        <Step title={translate('repayment_payment_schedule')}>
          <PaymentSchedule notes={[]} schedule={schedule} />
        </Step>
      )}
    </ReceiptScreen>
  );
}
