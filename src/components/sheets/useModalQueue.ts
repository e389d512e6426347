import {useLayoutEffect, useState} from 'react';
import {devicePlatformIs} from '#/platform/devicePlatformIs';

/** Begins what is shown, and after it what waits. */
const queue: (() => void)[] = [];
/** When an iPhone has put the last one away. */
let freeAt = 0;

function beginNext() {
  const wait = freeAt - performance.now();
  if (wait > 0) {
    setTimeout(beginNext, wait);
  } else {
    queue[0]?.();
  }
}

/**
 * An iPhone loses a sheet that opens while another is still up. So they take turns: this tells whether
 * it's this one's, which lasts for as long as it is wanted.
 */
export function useModalQueue(isWanted: boolean, msToLeave = 50): boolean {
  const [isOn, setIsOn] = useState(false);
  useLayoutEffect(() => {
    if (!isWanted) {
      return;
    }
    const begin = () => setIsOn(true);
    queue.push(begin);
    beginNext();
    return () => {
      queue.splice(queue.indexOf(begin), 1);
      setIsOn(false);
      if (devicePlatformIs('ios')) {
        freeAt = performance.now() + msToLeave;
      }
      beginNext();
    };
  }, [isWanted, msToLeave]);
  return isOn;
}
