import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate, type RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {resetThreeDSecureDetails} from '../actions';
import {ReceiptScreen} from '../components/ReceiptScreen';
import {getDirectLoan} from './selectors';

type SuccessDirectLoanScreenProps = {route: {params?: RouteParams['SuccessDirectLoan']}};

/** The money is on its way. */
export function SuccessDirectLoanScreen({route}: SuccessDirectLoanScreenProps) {
  const {amount, firstDueDate, installments = ''} = route.params ?? {};
  const {recipientKey} = useSelector(getDirectLoan).createLoanRequest;
  const dispatch = useDispatch();

  function finish() {
    dispatch(resetThreeDSecureDetails());
    navigate({routeName: 'Home'});
    dispatch(emitAnalyticEventAction({name: 'PAYMENT_SUCCESS_SCREEN'}));
  }

  return (
    <ReceiptScreen
      buttonText={translate('ui_done')}
      details={[
        {label: translate('payment_clabe_or_debit_card'), value: recipientKey},
        {
          label: translate('loan_confirmation_installment_plan'),
          value: `${installments} ${translate('loan_confirmation_installments')}`,
        },
        {label: translate('loan_confirmation_first_due_date'), value: firstDueDate},
        {label: translate('loan_confirmation_amount'), value: amount},
      ]}
      detailsTitle={translate('loan_confirmation_title')}
      message={translate('loan_confirmation_text')}
      onButtonPress={finish}
      title={translate('loan_success_title')}
    />
  );
}
