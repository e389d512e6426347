import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getMarketPlaceOrder} from '#/credit/actions';

/** The marketplace order behind a loan, if any. Errors aren't shown. */
export function useOrder(cartId: string | null | undefined) {
  const {isFetchingOrder: isLoading, marketplaceLoanDetails} = useSelector(
    ({repayment}: RootState) => repayment,
  );
  const dispatch = useDispatch();
  // Runs before the first paint, which would otherwise show the previous loan's order.
  useLayoutEffect(() => {
    if (cartId) {
      dispatch(getMarketPlaceOrder(cartId));
    }
  }, [cartId, dispatch]);
  return cartId ? {isLoading, order: marketplaceLoanDetails} : {isLoading: false, order: null};
}
