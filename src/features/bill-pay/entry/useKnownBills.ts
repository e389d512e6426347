import {useEffect, useEffectEvent, useState} from 'react';
import {AppState} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {useDelayedTrue} from '#/core/useDelayedTrue';
import {getBillsToPay} from '../hub/actions';
import {getBillPayHub} from '../hub/selectors';

/** Within this time hardly anybody has scrolled to the bills. */
const REACHING_MS = 1000;

/**
 * The bills of the billers that the person keeps. They are asked for when none are known yet. Those that
 * come late have to fill the room that was kept for them, which is that of a single one. The others
 * follow when the person leaves for another app, and sees nothing move: not when they return.
 */
export function useKnownBills() {
  const hub = useSelector(getBillPayHub);
  const dispatch = useDispatch();
  useOnOpening(() => {
    if (hub.billsToPay.length === 0) {
      dispatch(getBillsToPay());
    }
  });
  const isUnknown = !hub.billsToPayInCreatedStatus;
  const isAwaited = useDelayedTrue(isUnknown, REACHING_MS);
  const [isLate, setIsLate] = useState(false);
  if (isAwaited && !isLate) {
    setIsLate(true);
  }
  const makeRoom = useEffectEvent(() => setIsLate(isAwaited));
  useEffect(() => {
    const subscription = AppState.addEventListener(
      'change',
      state => state === 'background' && makeRoom(),
    );
    return () => subscription.remove();
  }, []);

  const due = hub.billsToPayInCreatedStatus ?? [];
  const paid = hub.billsToPayInPaidStatus ?? [];
  const shownDue = isLate ? due.slice(0, 1) : due;
  return {
    /** Also of those that aren't shown yet. */
    dueCount: due.length,
    due: shownDue,
    paid: isLate ? paid.slice(0, 1 - shownDue.length) : paid,
    isFetching: isUnknown && !hub.fetchErrors.bills,
  };
}
