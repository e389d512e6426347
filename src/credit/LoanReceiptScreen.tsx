import {useDispatch} from 'react-redux';
import {
  type ReceiptDetail,
  ReceiptScreen,
  type ReceiptScreenProps,
} from '#/components/screens/ReceiptScreen';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {resetThreeDSecureDetails} from '#/credit/actions';
import {translate} from '#/localisation/i18n';

/** The terms of a signed loan, as texts that the back end has formatted. */
export interface LoanTerms {
  amount?: string;
  /** The title of the plan, for example "4 pagos de $530.40". Missing if everything was paid at once. */
  plan?: string;
  firstDueDate?: string;
  /** The name of the debit card that is charged. */
  card?: string;
}

type LoanReceiptScreenProps = Pick<ReceiptScreenProps, 'drawing' | 'message' | 'children'> & {
  /** Rows that say who received the money, and for what. */
  recipient: ReceiptDetail[];
  terms?: LoanTerms;
};

const describeLoan = ({amount, plan, firstDueDate, card}: LoanTerms): ReceiptDetail[] =>
  [
    {label: translate('loan_confirmation_installment_plan'), value: plan},
    {label: translate('loan_confirmation_first_due_date'), value: firstDueDate},
    {label: translate('repayment_payment_method'), value: card},
    {label: translate('loan_confirmation_amount'), value: amount},
  ].filter(({value}) => value);

/** Confirms that a loan was signed, and shows its terms. The button opens the home screen. */
export function LoanReceiptScreen({recipient, terms = {}, ...others}: LoanReceiptScreenProps) {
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
      detailsTitle={translate(terms.plan ? 'loan_confirmation_title' : 'repayment_payment_details')}
      onButtonPress={finish}
      title={translate('loan_success_title')}
    />
  );
}
