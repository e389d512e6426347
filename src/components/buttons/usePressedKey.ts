import {useEffect, useState} from 'react';

/** Remembers which item of a list the user has pressed, until `isLoading` is false again. */
export function usePressedKey(isLoading: boolean) {
  const [pressedKey, setPressedKey] = useState<string | null>(null);
  useEffect(() => {
    if (!isLoading) {
      setPressedKey(null);
    }
  }, [isLoading]);
  return [isLoading ? pressedKey : null, setPressedKey] as const;
}
