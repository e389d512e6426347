import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent, useRef} from 'react';
import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getTouches} from '#/core/upToDate';

/** Fetches an open purchase or statement again when something was paid or financed since. */
export function useRefetch(refetch: () => void) {
  const touches = useSelector((state: RootState) => getTouches(state, 'purchases'));
  const shownTouches = useRef(touches);
  const refetchNow = useEffectEvent(refetch);
  useFocusEffect(
    useCallback(() => {
      if (shownTouches.current !== touches) {
        shownTouches.current = touches;
        refetchNow();
      }
    }, [touches]),
  );
}
