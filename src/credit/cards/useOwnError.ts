import {useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {clearErrorMessage} from '#/credit/actions';

/** What has gone wrong on this screen: it takes over nothing from another one, and leaves nothing behind. */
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
