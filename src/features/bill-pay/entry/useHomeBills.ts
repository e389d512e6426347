import {useEffect, useEffectEvent, useState} from 'react';
import {AppState} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {useDelayedTrue} from '#/core/useDelayedTrue';
import {getBillsToPay} from '../hub/actions';
import {getBillPayHub} from '../hub/selectors';

/** Within this time, hardly any user has scrolled to the bills. */
const TIME_TO_REACH_BILLS_MS = 1000;

/**
 * Returns the bills of the saved billers, and fetches them if there are none yet. If they arrive so late that
 * the user may have scrolled to them, returns only one until the app goes to the background, because a single
 * bill is as high as the placeholder and causes no layout shift.
 */
export function useHomeBills() {
  const hub = useSelector(getBillPayHub);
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
    /** Includes bills that aren't shown yet. */
    dueCount: due.length,
    due: shownDue,
    paid: isLate ? paid.slice(0, 1 - shownDue.length) : paid,
    isFetching: isMissing && !hub.fetchErrors.bills,
  };
}
