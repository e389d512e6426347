import {useEffect, useState} from 'react';

const MAX_SPINNER_MS = 2500;

/**
 * Returns the properties of a `RefreshControl`. Its spinner stops after 2.5 s, even if loading takes longer.
 */
export function usePullToRefresh(refresh: () => void, isFetching: boolean) {
  const [isPulled, setIsPulled] = useState(false);
  useEffect(() => {
    if (isPulled) {
      const timer = setTimeout(() => setIsPulled(false), MAX_SPINNER_MS);
      return () => clearTimeout(timer);
    }
  }, [isPulled]);
  const onRefresh = () => {
    setIsPulled(true);
    refresh();
  };
  return {onRefresh, refreshing: isPulled && isFetching};
}
