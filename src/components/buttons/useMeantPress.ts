import {useId, useLayoutEffect, useRef} from 'react';
import type {GestureResponderEvent, View} from 'react-native';
import {isMeant} from '#/platform/meantPresses';
import {readPress} from '#/platform/watchPresses';

/**
 * Gives the `ref` of something that can be pressed, and tells whether a press was meant for it. Its
 * text says what a press means, and beside that what is in `meaning`. Where neither tells one step from
 * the next, as with a "Continue" that follows another, give each a `key` of its own.
 */
export function useMeantPress(...meaning: unknown[]) {
  const ref = useRef<View>(null);
  const id = useId();
  const look = () =>
    [id, (ref.current as unknown as Element | null)?.textContent, ...meaning].join('\n');
  /** How it looks, and since when. */
  const shown = useRef({look: '', since: Infinity});
  useLayoutEffect(() => {
    const current = look();
    if (current !== shown.current.look) {
      shown.current = {look: current, since: performance.now()};
    }
  });
  return {
    ref,
    isMeant(press: GestureResponderEvent) {
      // In a browser, the Enter key on a tab, a radio button or a switch brings the page's own event.
      return isMeant(look(), shown.current.since, readPress(press.nativeEvent ?? press));
    },
  };
}
