import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';
import {AccessibilityInfo} from 'react-native';
import type {Announcement} from './announcement';
import {lastFocusedAt} from './focusHeading.native';

/**
 * The pause before an announcement. Meanwhile, the screen reader reads the pressed button or the focused
 * heading.
 */
const ANNOUNCEMENT_DELAY_MS = 1000;

/** Makes the screen reader read a text, after it has finished the current one. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true});

/**
 * Makes the screen reader read each new text, unless another screen covers this one. Phones don't announce
 * changed texts by themselves.
 */
export function useAnnouncement(
  text: string | false | null | undefined,
  kind: Announcement = 'alert',
) {
  const last = useRef(kind === 'change' ? text : null);
  // Undefined on gate screens, which are rendered outside of the navigators.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const isNew = text !== last.current;
    last.current = text;
    const isCovered = () => navigation?.isFocused() === false;
    // When users return to a covered screen, they hear its heading, not what has changed in the meantime.
    const isBehindScreen = kind === 'change' && isCovered();
    if (text && isNew && !isBehindScreen) {
      const timer = setTimeout(() => {
        // The heading of a new step has just been read, so don't announce the other texts that changed with
        // it.
        const followsHeading =
          kind === 'change' && Date.now() - lastFocusedAt < ANNOUNCEMENT_DELAY_MS;
        if (!followsHeading && !isCovered()) {
          announce(text);
        }
      }, ANNOUNCEMENT_DELAY_MS);
      return () => clearTimeout(timer);
    }
  }, [text, kind, navigation]);
  return {};
}
