import {useEffect, useEffectEvent, useState} from 'react';
import {AppState} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {useDelayedTrue} from '#/core/useDelayedTrue';
import {useFailure} from '#/core/useIsStale';
import {getBillsToPay} from '../hub/actions';
import {getBillPayHub} from '../hub/selectors';

/** Users need at least this long to scroll to the bills on the home screen. */
const TIME_TO_REACH_BILLS_MS = 1000;

/**
 * Returns the bills for the home screen, and fetches them if none are cached. If the bills take longer than a
 * second to load, returns only one until the app goes to the background, because more of them would shift the
 * layout while the user looks at it.
 */
export function useHomeBills() {
  const hub = useSelector(getBillPayHub);
  const hasFailed = useFailure('bills') !== undefined;
  const dispatch = useDispatch();
  useOnOpening(() => {
    if (hub.billsToPay.length === 0) {
      dispatch(getBillsToPay());
    }
  });
  const isMissing = !hub.billsToPayInCreatedStatus;
  const isSlow = useDelayedTrue(isMissing, TIME_TO_REACH_BILLS_MS);
  const [isLate, setIsLate] = useState(false);
  if (isSlow && !isLate) {
    setIsLate(true);
  }
  const showAllBills = useEffectEvent(() => setIsLate(isSlow));
  useEffect(() => {
    const subscription = AppState.addEventListener(
      'change',
      state => state === 'background' && showAllBills(),
    );
    return () => subscription.remove();
  }, []);

  const due = hub.billsToPayInCreatedStatus ?? [];
  const paid = hub.billsToPayInPaidStatus ?? [];
  const shownDue = isLate ? due.slice(0, 1) : due;
  return {
    /** The number of due bills, including those that aren't shown yet. */
    dueCount: due.length,
    due: shownDue,
    paid: isLate ? paid.slice(0, 1 - shownDue.length) : paid,
    isFetching: isMissing && !hasFailed,
  };
}
