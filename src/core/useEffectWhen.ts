import {useEffect, useEffectEvent} from 'react';

type Present<Value> = Exclude<Value, false | null | undefined>;

/** Does the work as soon as something is so, or is there, and again for each new value of it. */
export function useEffectWhen<Value>(value: Value, work: (value: Present<Value>) => void) {
  const begin = useEffectEvent(work);
  useEffect(() => {
    if (value) {
      begin(value as Present<Value>);
    }
  }, [value]);
}
