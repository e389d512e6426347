import {useEffectEvent, useLayoutEffect} from 'react';

/**
 * Does the work once, when the screen opens, such as asking for what isn't there yet. This comes before
 * the first paint, which would otherwise show an old error, or say that there is nothing.
 */
export function useOnOpening(work: () => void) {
  const onOpening = useEffectEvent(work);
  useLayoutEffect(() => {
    onOpening();
  }, []);
}
