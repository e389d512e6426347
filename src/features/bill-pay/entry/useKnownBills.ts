import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {getBillsToPay} from '../hub/actions';
import {getBillPayHub} from '../hub/selectors';

/** The bills of the billers that the person keeps. They are asked for when none are known yet. */
export function useKnownBills() {
  const hub = useSelector(getBillPayHub);
  const dispatch = useDispatch();
  useOnOpening(() => {
    if (hub.billsToPay.length === 0) {
      dispatch(getBillsToPay());
    }
  });
  return {
    due: hub.billsToPayInCreatedStatus ?? [],
    paid: hub.billsToPayInPaidStatus ?? [],
    isOnItsWay: !hub.billsToPayInCreatedStatus && !hub.fetchErrors.bills,
  };
}
