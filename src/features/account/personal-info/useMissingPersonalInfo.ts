import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch} from 'react-redux';
import {storeReference} from '#/core/storeReference';
import {getPersonalInfo} from './actions';

/** Asks for the profile when the screen gets the focus without it, as it does when a link opens it. */
export function useMissingPersonalInfo() {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      const {isLoading, payload} = storeReference.getState().personalInfo;
      if (!payload && !isLoading) {
        dispatch(getPersonalInfo());
      }
    }, [dispatch]),
  );
}
