import {useEffect, useEffectEvent} from 'react';

type Truthy<Value> = Exclude<Value, false | null | undefined>;

/** Calls `work` whenever `value` has changed, unless the new value is falsy. */
export function useEffectWhen<Value>(value: Value, work: (value: Truthy<Value>) => void) {
  const runWork = useEffectEvent(work);
  useEffect(() => {
    if (value) {
      runWork(value as Truthy<Value>);
    }
  }, [value]);
}
