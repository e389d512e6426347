import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {clearErrorMessage} from '#/credit/actions';

/**
 * The error message of this screen. It is cleared when the screen opens and closes, since all
 * screens share it.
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
