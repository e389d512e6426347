import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent, useRef} from 'react';
import {useSelector} from 'react-redux';
import {getInvalidations, isStale} from '#/core/cachedRecords';
import type {RootState} from '#/core/state';

/** What has become of the purchases, once it is known: something was paid or financed since. */
const getKnownTouches = (state: RootState) =>
  isStale(state, 'purchases') ? undefined : getInvalidations(state, 'purchases');

/** Fetches an open purchase or statement again after the purchases have changed. */
export function useRefetch(refetch: () => void) {
  const invalidations = useSelector(getKnownTouches);
  const shownTouches = useRef(invalidations);
  const refetchNow = useEffectEvent(refetch);
  useFocusEffect(
    useCallback(() => {
      if (invalidations !== undefined && shownTouches.current !== invalidations) {
        shownTouches.current = invalidations;
        refetchNow();
      }
    }, [invalidations]),
  );
}
