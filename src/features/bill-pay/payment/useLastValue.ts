import {useState} from 'react';

/** The value, or the last one that there was: a sheet is still read while it slides out. */
export function useLastValue<Value>(value?: Value): Value | undefined {
  const [lastValue, setLastValue] = useState(value);
  if (value !== undefined && value !== lastValue) {
    setLastValue(value);
  }
  return value ?? lastValue;
}
