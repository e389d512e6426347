import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent, useRef} from 'react';
import {useSelector} from 'react-redux';
import {getInvalidations, isStale} from '#/core/cachedRecords';
import type {RootState} from '#/core/state';

/** How often the purchases were invalidated. Undefined while they are stale. */
const getFreshInvalidations = (state: RootState) =>
  isStale(state, 'purchases') ? undefined : getInvalidations(state, 'purchases');

/** Refetches the open purchase or statement once the list of purchases was refetched after a change. */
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
