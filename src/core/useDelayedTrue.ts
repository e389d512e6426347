import {useEffect, useState} from 'react';

/** A record is usually fetched again faster than this, and then nothing flashes. */
const PATIENCE_MS = 1500;

/** Whether something has been true for a while. */
export function useDelayedTrue(isTrue: boolean, patienceMs = PATIENCE_MS): boolean {
  const [isLasting, setIsLasting] = useState(false);
  useEffect(() => {
    if (isTrue) {
      const timer = setTimeout(() => setIsLasting(true), patienceMs);
      return () => clearTimeout(timer);
    }
    setIsLasting(false);
  }, [isTrue, patienceMs]);
  return isTrue && isLasting;
}
