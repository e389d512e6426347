import {useEffect, useEffectEvent} from 'react';

type Present<Value> = Exclude<Value, false | null | undefined>;

/** An effect that runs once for each new truthy value. */
export function useEffectWhen<Value>(value: Value, work: (value: Present<Value>) => void) {
  const runWork = useEffectEvent(work);
  useEffect(() => {
    if (value) {
      runWork(value as Present<Value>);
    }
  }, [value]);
}
