import {useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';

/** Does the work again and again for as long as it is wanted. It rests while the app is hidden. */
export function useInterval(isWanted: boolean, pauseMs: number, work: () => void) {
  const repeat = useEffectEvent(work);
  useEffect(() => {
    if (isWanted) {
      const timer = setInterval(() => {
        if (AppState.currentState !== 'background') {
          repeat();
        }
      }, pauseMs);
      return () => clearInterval(timer);
    }
  }, [isWanted, pauseMs]);
}
