import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';
import {AccessibilityInfo} from 'react-native';
import type {Announcement} from './announcement';
import {ledAt} from './focusHeading.native';

/** By then the person has heard what they pressed, or the heading that they were led to. */
const PAUSE_MS = 1000;

/** Tells a screen reader's user of something, after what they are being told. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true});

/** Phones don't watch a text for changes, so it is told here, unless it is on a screen behind. */
export function useAnnouncement(
  text: string | false | null | undefined,
  kind: Announcement = 'alert',
) {
  const last = useRef(kind === 'change' ? text : null);
  // A gate stands outside of the navigators.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const isNew = text !== last.current;
    last.current = text;
    if (text && isNew) {
      const timer = setTimeout(() => {
        // Whoever hears the heading of a new step need not hear what else it has changed.
        const isBesideHeading = kind === 'change' && Date.now() - ledAt < PAUSE_MS;
        if (!isBesideHeading && (!navigation || navigation.isFocused())) {
          announce(text);
        }
      }, PAUSE_MS);
      return () => clearTimeout(timer);
    }
  }, [text, kind, navigation]);
  return {};
}
