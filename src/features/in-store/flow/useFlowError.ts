import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {removeErrorMessage} from '../ott/actions';
import {getOtt} from '../ott/selectors';

/** The error message of the screen. It is cleared when the user leaves. */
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
