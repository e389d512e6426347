import {useLayoutEffect, useState} from 'react';

/** Begins what is shown, and after it what waits. */
const queue: (() => void)[] = [];

/**
 * An iPhone loses a sheet that opens while another is still up. So they take turns: this tells whether
 * it's this one's, which lasts for as long as it is wanted.
 */
export function useTurn(isWanted: boolean, msToLeave = 50): boolean {
  const [isOn, setIsOn] = useState(false);
  useLayoutEffect(() => {
    if (!isWanted) {
      return;
    }
    const begin = () => setIsOn(true);
    queue.push(begin);
    if (queue[0] === begin) {
      begin();
    }
    return () => {
      queue.splice(queue.indexOf(begin), 1);
      setIsOn(false);
      setTimeout(() => queue[0]?.(), msToLeave);
    };
  }, [isWanted, msToLeave]);
  return isOn;
}
