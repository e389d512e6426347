import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';
import {AccessibilityInfo} from 'react-native';
import type {Announcement} from './announcement';
import {lastFocusedAt} from './focusHeading.native';

/** The time in which the screen reader reads the pressed button or the focused heading. */
const PAUSE_MS = 1000;

/** Makes the screen reader read a text, after what it is reading now. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true});

/** Announces each new text, unless its screen is covered. Phones don't announce changes by themselves. */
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
    if (text && isNew) {
      const timer = setTimeout(() => {
        // If the heading of a new step has just been read, don't also announce what else has changed.
        const followsHeading = kind === 'change' && Date.now() - lastFocusedAt < PAUSE_MS;
        if (!followsHeading && (!navigation || navigation.isFocused())) {
          announce(text);
        }
      }, PAUSE_MS);
      return () => clearTimeout(timer);
    }
  }, [text, kind, navigation]);
  return {};
}
