import {useSelector} from 'react-redux';
import {getUnsettledE5} from '#/credit/card-payment/unsettledPayments';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {PaymentNote} from './PaymentNote';

/** Explains that the back end doesn't include the latest card payments yet. */
export function UnsettledPayments() {
  const amountE5 = useSelector(getUnsettledE5);
  return (
    amountE5 > 0 && (
      <PaymentNote text={translate('repayment_unsettled', {amount: formatAmount(amountE5)})} />
    )
  );
}
