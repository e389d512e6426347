import {useSelector} from 'react-redux';
import {ConfirmedScreen} from '#/components/messages/ConfirmedScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {getBillPayment} from '../selectors';

/** Confirms that a bill was paid at once, without a loan. */
export function BillPaymentConfirmed() {
  const {confirmationMessage, selectedBillAmount, selectedBillProduct} =
    useSelector(getBillPayment);
  const amount = formatAmount(selectedBillAmount.amountE5);
  return (
    <ConfirmedScreen
      buttonText={translate('ui_done')}
      onButtonPress={() => navigate({routeName: 'Repayment'})}
      subtitle={selectedBillProduct ? `${selectedBillProduct.title}, ${amount}` : amount}
      title={confirmationMessage}
    />
  );
}
