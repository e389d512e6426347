import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent} from 'react';

/** Does the work whenever the person comes to the screen, or back to it. */
export function useOnFocus(work: () => void) {
  const onFocus = useEffectEvent(work);
  useFocusEffect(
    useCallback(() => {
      onFocus();
    }, []),
  );
}
