import {useDispatch} from 'react-redux';
import {
  type ReceiptDetail,
  ReceiptScreen,
  type ReceiptScreenProps,
} from '#/components/screens/ReceiptScreen';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {resetThreeDSecureDetails} from '#/credit/actions';
import {type Debt, isPaid, listDebt} from '#/credit/readDebt';
import {translate} from '#/localisation/i18n';

/** The terms of a signed loan, as texts that the back end has formatted. */
export interface LoanTerms extends Debt {
  amount?: string;
  /** The instalment plan, for example "3 meses". */
  plan?: string;
  installments?: string | number;
  firstDueDate?: string;
  /** The name of the debit card that is charged. */
  card?: string;
}

type LoanReceiptScreenProps = Pick<ReceiptScreenProps, 'drawing' | 'message' | 'children'> & {
  /**
   * Rows that say who received the money, and for what. If the list is empty, the loan's terms are hidden
   * too.
   */
  recipient: ReceiptDetail[];
  terms?: LoanTerms;
};

function describeLoan({
  amount,
  plan,
  installments = '',
  firstDueDate,
  card,
  ...debt
}: LoanTerms): ReceiptDetail[] {
  const cardRows = card ? [{label: translate('repayment_payment_method'), value: card}] : [];
  if (isPaid(debt)) {
    return [...cardRows, ...listDebt(debt)];
  }
  const firstPayment = debt.paidToday ? undefined : (debt.firstPayment ?? firstDueDate);
  const unit = translate('loan_confirmation_installments', {count: installments});
  return [
    {
      label: translate('loan_confirmation_installment_plan'),
      value: plan || `${installments} ${unit}`,
    },
    {label: translate('loan_confirmation_amount'), value: amount},
    ...cardRows,
    ...listDebt({...debt, firstPayment}),
  ];
}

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
      details={recipient.length > 0 ? [...recipient, ...describeLoan(terms)] : []}
      detailsTitle={translate(
        isPaid(terms) ? 'repayment_payment_details' : 'loan_confirmation_title',
      )}
      onButtonPress={finish}
      title={translate('loan_success_title')}
    />
  );
}
