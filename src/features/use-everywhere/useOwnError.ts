import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {setErrorMessage} from './actions';

/** The error message of the screen in front. It goes with the person, since all screens share it. */
export function useOwnError(): string {
  const {message} = useSelector(({useEverywhere}: RootState) => useEverywhere.errorMessage);
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(
      () => () => {
        dispatch(setErrorMessage(''));
      },
      [dispatch],
    ),
  );
  return message;
}
