import {useSelector} from 'react-redux';
import {ConfirmedScreen} from '#/components/messages/ConfirmedScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {getBillPayment} from '../selectors';

/** Confirms that a bill was paid at once, without a loan. */
export function BillPaymentConfirmed() {
  const {confirmationMessage} = useSelector(getBillPayment);
  return (
    <ConfirmedScreen
      buttonText={translate('ui_done')}
      onButtonPress={() => navigate({routeName: 'Repayment'})}
      title={confirmationMessage}
    />
  );
}
