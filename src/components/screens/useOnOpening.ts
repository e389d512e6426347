import {useEffectEvent, useLayoutEffect} from 'react';

/**
 * Runs the callback once, when the screen opens, for example to fetch its data. This happens before the first
 * paint, which would otherwise show an old error or an empty state.
 */
export function useOnOpening(callback: () => void) {
  const onOpening = useEffectEvent(callback);
  useLayoutEffect(() => {
    onOpening();
  }, []);
}
