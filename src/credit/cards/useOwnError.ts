import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {clearErrorMessage} from '#/credit/actions';

/**
 * Returns the error message of the current screen. All screens for payments share one message, so each clears
 * it when it opens and closes.
 */
export function useOwnError(): string {
  const error = useSelector(({repayment}: RootState) => repayment.errorMessage.message);
  const dispatch = useDispatch();
  useLayoutEffect(() => {
    const clear = () => {
      dispatch(clearErrorMessage());
    };
    clear();
    return clear;
  }, [dispatch]);
  return error;
}
