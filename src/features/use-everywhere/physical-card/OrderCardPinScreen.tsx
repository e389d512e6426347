import {useDispatch, useSelector} from 'react-redux';
import {navigate} from '#/core/navigation';
import {setPin} from '../actions';
import {getCardOrder} from '../selectors';
import {useClearInputOnClose} from '../useClearInputOnClose';
import {CardPinForm} from './CardPinForm';

/** The third step of ordering a physical card: choosing its PIN. */
export function OrderCardPinScreen() {
  const {pin} = useSelector(getCardOrder);
  const dispatch = useDispatch();
  useClearInputOnClose(setPin);
  return (
    <CardPinForm
      isLoading={false}
      onChange={text => dispatch(setPin(text))}
      onSubmit={() => navigate({routeName: 'UseEverywhereConfirmCardOrdered'})}
      pin={pin}
    />
  );
}
