import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent} from 'react';

/**
 * Runs the callback whenever the user leaves the screen: when it closes, and when another screen covers it.
 */
export function useOnLeaving(callback: () => void) {
  const onLeaving = useEffectEvent(callback);
  useFocusEffect(useCallback(() => () => onLeaving(), []));
}
