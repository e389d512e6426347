import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {useFailure} from '#/core/useIsFetching';
import {getBillsToPay} from '../hub/actions';
import {getBillPayHub} from '../hub/selectors';

/** Returns the bills for the home screen, and fetches them if none are cached. */
export function useHomeBills() {
  const hub = useSelector(getBillPayHub);
  const hasFailed = useFailure('bills') !== undefined;
  const dispatch = useDispatch();
  useOnOpening(() => {
    if (hub.billsToPay.length === 0) {
      dispatch(getBillsToPay());
    }
  });
  return {
    due: hub.billsToPayInCreatedStatus ?? [],
    paid: hub.billsToPayInPaidStatus ?? [],
    isFetching: !hub.billsToPayInCreatedStatus && !hasFailed,
  };
}
