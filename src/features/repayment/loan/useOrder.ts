import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getMarketPlaceOrder} from '#/credit/actions';

/** The marketplace's order behind a loan, for a loan that has one. Nobody misses it when it can't be had. */
export function useOrder(cartId: string | null | undefined) {
  const {isFetchingOrder: isLoading, marketplaceLoanDetails} = useSelector(
    ({repayment}: RootState) => repayment,
  );
  const dispatch = useDispatch();
  // Before the first picture, which would else show the order of the loan before.
  useLayoutEffect(() => {
    if (cartId) {
      dispatch(getMarketPlaceOrder(cartId));
    }
  }, [cartId, dispatch]);
  return cartId ? {isLoading, order: marketplaceLoanDetails} : {isLoading: false, order: null};
}
