import {useDispatch, useSelector} from 'react-redux';
import type {PaymentCard} from '#/api/types/payments';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {useOwnError} from '#/credit/cards/useOwnError';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {processPaymentIntent} from './processPaymentIntent';
import type {RepaymentAmount} from './useRepaymentAmount';

type CardFooterProps = {amount: RepaymentAmount; card?: PaymentCard};

/** A button that charges the chosen card. Errors appear next to it. */
export function CardFooter({amount, card}: CardFooterProps) {
  const {isAwaitingNetworkRequest} = useSelector(getRepayment);
  const error = useOwnError();
  const dispatch = useDispatch();

  const {amountE5, rawAmount, selectedMethod} = amount;
  const reason = amountE5
    ? !card && translate('bill_payment_add_card')
    : translate('repayment_enter_amount');
  const pay = () => {
    if (card) {
      processPaymentIntent(dispatch, {amountE5, card, rawAmount, selectedMethod});
    }
  };
  return (
    <ExplainedButton
      error={error}
      isGuarded
      isLoading={isAwaitingNetworkRequest}
      onPress={pay}
      reason={reason}
      text={`${translate('charge_pay')} ${formatAmount(amountE5)}`}
    />
  );
}
