import {useDispatch} from 'react-redux';
import {navigate} from '#/core/navigation';
import {useNewDay} from '#/credit/useNewDay';
import {fetchPaymentOptions} from './actions';

/** If the screen stays open until the next day, goes back to the refinancing plans and refetches them. */
export function useNewPlansNextDay(isBusy: boolean) {
  const dispatch = useDispatch();
  useNewDay(isBusy, () => {
    navigate({routeName: 'LoanRefinancingPaymentOptions'});
    return dispatch(fetchPaymentOptions());
  });
}
