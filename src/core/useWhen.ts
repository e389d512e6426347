import {useEffect, useEffectEvent} from 'react';

/** Does the work as soon as something is so, or is there, and again for each new value of it. */
export function useWhen<Value>(value: Value, work: (value: NonNullable<Value>) => void) {
  const begin = useEffectEvent(work);
  useEffect(() => {
    if (value) {
      begin(value);
    }
  }, [value]);
}
