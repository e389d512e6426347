import {useEffect, useEffectEvent} from 'react';

type Present<Value> = Exclude<Value, false | null | undefined>;

/** Calls `work` whenever `value` has changed, unless the new value is falsy. */
export function useEffectWhen<Value>(value: Value, work: (value: Present<Value>) => void) {
  const runWork = useEffectEvent(work);
  useEffect(() => {
    if (value) {
      runWork(value as Present<Value>);
    }
  }, [value]);
}
