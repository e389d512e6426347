import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent, useRef} from 'react';
import {useSelector} from 'react-redux';
import {getInvalidations, isStale} from '#/core/cachedRecords';
import type {RootState} from '#/core/state';

/** Returns how often the purchases were invalidated, or undefined while they are stale. */
const getFreshInvalidations = (state: RootState) =>
  isStale(state, 'purchases') ? undefined : getInvalidations(state, 'purchases');

/** After a change, refetches the open purchase or statement as soon as the list of purchases is refetched. */
export function useRefetchAfterChange(refetch: () => void) {
  const invalidations = useSelector(getFreshInvalidations);
  const shownInvalidations = useRef(invalidations);
  const refetchNow = useEffectEvent(refetch);
  useFocusEffect(
    useCallback(() => {
      if (invalidations !== undefined && shownInvalidations.current !== invalidations) {
        shownInvalidations.current = invalidations;
        refetchNow();
      }
    }, [invalidations]),
  );
}
