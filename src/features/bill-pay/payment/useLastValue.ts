import {useState} from 'react';

/** Returns the last defined value, so that a sheet keeps its content while it slides out. */
export function useLastValue<Value>(value?: Value): Value | undefined {
  const [lastValue, setLastValue] = useState(value);
  if (value !== undefined && value !== lastValue) {
    setLastValue(value);
  }
  return value ?? lastValue;
}
