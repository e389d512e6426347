import {useDispatch, useSelector} from 'react-redux';
import type {PaymentRow} from '#/api/types/payments';
import {usePressedKey} from '#/components/buttons/usePressedKey';
import {getPastPayment, getUpcomingPayment} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';
import {PaymentRowElement} from './PaymentRowElement';

/**
 * Draws the rows of a list of payments, which are paid unless they are upcoming. A press opens one, and
 * shows a spinner while it loads.
 */
export function usePaymentRows(isUpcoming: boolean, payments: PaymentRow[] = []) {
  const {isAwaitingNetworkRequest} = useSelector(getRepayment);
  const [pressedKey, setPressedKey] = usePressedKey(isAwaitingNetworkRequest);
  const dispatch = useDispatch();
  const open = (key: string) => {
    setPressedKey(key);
    dispatch(isUpcoming ? getUpcomingPayment(key) : getPastPayment(key));
  };
  return ({index, item}: {index: number; item: PaymentRow}) => (
    <PaymentRowElement
      isLoading={item.key === pressedKey}
      key={item.key}
      onClick={open}
      payment={{...item, paid: !isUpcoming}}
      showConnector={index < payments.length - 1}
    />
  );
}
