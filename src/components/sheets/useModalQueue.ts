import {useLayoutEffect, useState} from 'react';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {isNativeSheetOpen} from '#/platform/nativeSheet';

/** For each modal, the function that opens it. The first modal is open, and the others wait. */
const modalQueue: (() => void)[] = [];
/** The time at which iOS has finished closing the last modal, as returned by `performance.now()`. */
let closedAt = 0;
const NATIVE_SHEET_POLL_MS = 500;

function openNext() {
  const wait = isNativeSheetOpen() ? NATIVE_SHEET_POLL_MS : closedAt - performance.now();
  if (wait > 0) {
    setTimeout(openNext, wait);
  } else {
    modalQueue[0]?.();
  }
}

/**
 * Returns whether the modal may open. iOS drops a modal that opens while another modal or a native sheet is
 * open, so modals wait in a queue. A modal leaves the queue when `isWanted` becomes false.
 */
export function useModalQueue(isWanted: boolean, closingMs = 50): boolean {
  const [isOpen, setIsOpen] = useState(false);
  useLayoutEffect(() => {
    if (!isWanted) {
      return;
    }
    const open = () => setIsOpen(true);
    modalQueue.push(open);
    openNext();
    return () => {
      modalQueue.splice(modalQueue.indexOf(open), 1);
      setIsOpen(false);
      if (devicePlatformIs('ios')) {
        closedAt = performance.now() + closingMs;
      }
      openNext();
    };
  }, [isWanted, closingMs]);
  return isOpen;
}
