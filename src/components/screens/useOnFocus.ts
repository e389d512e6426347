import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent} from 'react';

/** Runs the callback whenever the user opens the screen or returns to it. */
export function useOnFocus(callback: () => void) {
  const onFocus = useEffectEvent(callback);
  useFocusEffect(
    useCallback(() => {
      onFocus();
    }, []),
  );
}
