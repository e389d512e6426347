import {useEffect, useState} from 'react';

const LONGEST_SHOWN_MS = 2500;

/** The properties of a `RefreshControl`. The spinner stops early when loading takes long. */
export function usePullToRefresh(refresh: () => void, isFetching: boolean) {
  const [isPulled, setIsPulled] = useState(false);
  useEffect(() => {
    if (isPulled) {
      const timer = setTimeout(() => setIsPulled(false), LONGEST_SHOWN_MS);
      return () => clearTimeout(timer);
    }
  }, [isPulled]);
  const onRefresh = () => {
    setIsPulled(true);
    refresh();
  };
  return {onRefresh, refreshing: isPulled && isFetching};
}
