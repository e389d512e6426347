import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent} from 'react';

/** Does the work whenever the person leaves the screen, for good or for one above it. */
export function useOnLeaving(work: () => void) {
  const onLeaving = useEffectEvent(work);
  useFocusEffect(useCallback(() => () => onLeaving(), []));
}
