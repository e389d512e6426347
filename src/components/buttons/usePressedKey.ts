import {useEffect, useState} from 'react';

/** Remembers which item of a list was pressed, until loading has finished. */
export function usePressedKey(isLoading: boolean) {
  const [pressedKey, setPressedKey] = useState<string | null>(null);
  useEffect(() => {
    if (!isLoading) {
      setPressedKey(null);
    }
  }, [isLoading]);
  return [isLoading ? pressedKey : null, setPressedKey] as const;
}
