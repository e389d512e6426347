import {useDispatch} from 'react-redux';
import {navigate} from '#/core/navigation';
import {showNewDayToast, useNewDay} from '#/credit/useNewDay';
import {fetchPaymentOptions} from './actions';

/** Leads from a loan that was left open until the next day to the plans of that day. */
export function useNewPlans(isBusy: boolean) {
  const dispatch = useDispatch();
  useNewDay(isBusy, () => {
    navigate({routeName: 'LoanRefinancingPaymentOptions'});
    dispatch(fetchPaymentOptions());
    showNewDayToast();
  });
}
