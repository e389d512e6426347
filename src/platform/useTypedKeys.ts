import {type RefObject, useEffect, useEffectEvent} from 'react';
import type {View} from 'react-native';

/** Returns whether the middle of the element is visible. Another screen or a dialog may cover it. */
function isOnTop(element: Element): boolean {
  const {left, top, width, height} = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
}

/**
 * Calls `onKey` for each key that the user presses on a physical keyboard, unless something covers the view.
 */
export function useTypedKeys(view: RefObject<View | null>, onKey: (key: string) => void) {
  const listen = useEffectEvent((event: KeyboardEvent) => {
    const element = view.current as unknown as Element | null;
    const isShortcut = event.ctrlKey || event.metaKey || event.altKey;
    if (element && !isShortcut && isOnTop(element)) {
      onKey(event.key);
    }
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => listen(event);
    window.addEventListener('keydown', listener);
    return () => window.removeEventListener('keydown', listener);
  }, []);
}
