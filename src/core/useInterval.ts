import {useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';

/** Calls `work` at regular intervals while `isActive` is true, except while the app is in the background. */
export function useInterval(isActive: boolean, intervalMs: number, work: () => void) {
  const runWork = useEffectEvent(work);
  useEffect(() => {
    if (isActive) {
      const timer = setInterval(() => {
        if (AppState.currentState !== 'background') {
          runWork();
        }
      }, intervalMs);
      return () => clearInterval(timer);
    }
  }, [isActive, intervalMs]);
}
