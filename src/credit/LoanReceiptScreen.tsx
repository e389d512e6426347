import {useDispatch} from 'react-redux';
import type {LoanConfirmation} from '#/api/types/loanOffer';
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
export type LoanTerms = Partial<Pick<LoanConfirmation, 'amount' | 'installments' | 'firstDueDate'>>;

type LoanReceiptScreenProps = Pick<ReceiptScreenProps, 'drawing' | 'message' | 'children'> & {
  terms?: LoanTerms;
  /** The row with the account that received the money. */
  recipient?: ReceiptDetail;
};

/** Confirms that a loan was signed, and shows its terms. The button opens the home screen. */
export function LoanReceiptScreen({
  terms: {amount, installments, firstDueDate} = {},
  recipient = {label: ''},
  ...others
}: LoanReceiptScreenProps) {
  const dispatch = useDispatch();

  function finish() {
    dispatch(resetThreeDSecureDetails());
    navigate({routeName: 'Home'});
    dispatch(emitAnalyticEventAction({name: 'PAYMENT_SUCCESS_SCREEN'}));
  }

  const details = [
    {label: translate('loan_confirmation_amount'), value: amount},
    recipient,
    {
      label: translate('loan_confirmation_installment_plan'),
      value: installments
        ? `${installments} ${translate('loan_confirmation_installments', {count: installments})}`
        : '',
    },
    {label: translate('loan_confirmation_first_due_date'), value: firstDueDate},
  ];
  return (
    <ReceiptScreen
      {...others}
      buttonText={translate('ui_done')}
      details={details.filter(({value}) => value)}
      detailsTitle={translate('loan_confirmation_title')}
      isTitleFirst
      onButtonPress={finish}
      title={translate('loan_success_title')}
    />
  );
}
