import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {removeErrorMessage} from '../ott/actions';
import {getOtt} from '../ott/selectors';

/** What went wrong on the screen. It is forgotten when the person goes to another. */
export function useFlowError(): string {
  const dispatch = useDispatch();
  const forgetOnLeaving = useCallback(
    () => () => {
      dispatch(removeErrorMessage());
    },
    [dispatch],
  );
  useFocusEffect(forgetOnLeaving);
  return useSelector(getOtt).errorMessage;
}
