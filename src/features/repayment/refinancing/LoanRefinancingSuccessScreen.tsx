import {useDispatch, useSelector} from 'react-redux';
import {NothingToContinue} from '#/components/screens/laterStep';
import {ReceiptScreen} from '#/components/screens/ReceiptScreen';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {resetThreeDSecureDetails} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {getLoanRefinancing} from './selectors';

/** Confirms that one loan has replaced all of the user's debts. */
export function LoanRefinancingSuccessScreen() {
  const {confirmRefinanceLoanResponse: loan} = useSelector(getLoanRefinancing);
  const dispatch = useDispatch();
  if (!loan) {
    return <NothingToContinue />;
  }

  function finish() {
    dispatch(resetThreeDSecureDetails());
    navigate({routeName: 'Home'});
    dispatch(emitAnalyticEventAction({name: 'REFINANCING_PLAN_SUCCESS_SCREEN'}));
  }

  return (
    <ReceiptScreen
      buttonText={translate('ui_done')}
      details={[
        {label: translate('loan_confirmation_amount'), value: loan.amountDisplay},
        {
          label: translate('loan_confirmation_installment_plan'),
          value: loan.installmentsDisplay,
        },
        {
          label: translate('loan_confirmation_first_due_date'),
          value: loan.firstDueDateDisplay,
        },
      ]}
      detailsTitle={translate('loan_refinancing_success_title')}
      message={translate('loan_refinancing_success_text')}
      isTitleFirst
      onButtonPress={finish}
      title={translate('loan_refinancing_success_header')}
    />
  );
}
