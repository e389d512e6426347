import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {getMarketPlaceOrder} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';

/** Fetches the marketplace order that a loan has paid for, if any. Returns no error if the request fails. */
export function useOrder(cartId: string | null | undefined) {
  const {isFetchingOrder: isLoading, marketplaceLoanDetails} = useSelector(getRepayment);
  const dispatch = useDispatch();
  // Runs before the first paint, which would otherwise show the previous loan's order.
  useLayoutEffect(() => {
    if (cartId) {
      dispatch(getMarketPlaceOrder(cartId));
    }
  }, [cartId, dispatch]);
  return cartId ? {isLoading, order: marketplaceLoanDetails} : {isLoading: false, order: null};
}
