import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {resetThreeDSecureDetails} from '../actions';
import {ReceiptScreen, type ReceiptScreenProps} from './ReceiptScreen';

type LoanReceiptScreenProps = Pick<
  ReceiptScreenProps,
  'drawing' | 'message' | 'details' | 'children'
>;

/** Says that a loan is made and what for, and leads home. */
export function LoanReceiptScreen(props: LoanReceiptScreenProps) {
  const dispatch = useDispatch();

  function finish() {
    dispatch(resetThreeDSecureDetails());
    navigate({routeName: 'Home'});
    dispatch(emitAnalyticEventAction({name: 'PAYMENT_SUCCESS_SCREEN'}));
  }

  return (
    <ReceiptScreen
      {...props}
      buttonText={translate('ui_done')}
      detailsTitle={translate('loan_confirmation_title')}
      onButtonPress={finish}
      title={translate('loan_success_title')}
    />
  );
}
