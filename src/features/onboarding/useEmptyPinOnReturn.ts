import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch} from 'react-redux';

/** Who comes back types the PIN anew: with four digits there is no other way on. */
export function useEmptyPinOnReturn(updatePin: (pin: string) => {type: string}) {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(updatePin(''));
    }, [dispatch, updatePin]),
  );
}
