import {useEffect, useState} from 'react';

/** Longer than most refetches take, so that a notice about stale data doesn't flash. */
const DEFAULT_DELAY_MS = 1500;

/** Returns true once `isTrue` has been true for `delayMs` without interruption. */
export function useDelayedTrue(isTrue: boolean, delayMs = DEFAULT_DELAY_MS): boolean {
  const [isLasting, setIsLasting] = useState(false);
  useEffect(() => {
    if (isTrue) {
      const timer = setTimeout(() => setIsLasting(true), delayMs);
      return () => clearTimeout(timer);
    }
    setIsLasting(false);
  }, [isTrue, delayMs]);
  return isTrue && isLasting;
}
