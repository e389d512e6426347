import {type ReactNode, useContext, useEffect, useRef} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {ScrollingPage} from '#/components/screens/ScreenWithFooter';
import {IsSectionOpen} from '#/components/text/useHeading';
import {DOUBLE_TAP_MS, pressedAt} from '#/platform/presses';
import {spacing} from '#/theme/theme';

/**
 * A section that scrolls into view when a press opens it, but not if it is open when the page appears. Screen
 * readers focus its first heading. Must be a direct child of a `ScreenWithFooter`.
 */
export function ExpandingSection({isOpen, children}: {isOpen: boolean; children: ReactNode}) {
  const page = useContext(ScrollingPage);
  const wasOpen = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /**
   * Waits until the user has stopped tapping before it scrolls. Otherwise the second tap of a double tap
   * could hit a button that has just moved under the finger.
   */
  function scrollAfterPause(top: number) {
    const remainingMs = pressedAt + DOUBLE_TAP_MS - performance.now();
    if (remainingMs > 0) {
      timer.current = setTimeout(() => scrollAfterPause(top), remainingMs);
    } else {
      page.scrollTo(top);
    }
  }

  function handleLayout({nativeEvent}: LayoutChangeEvent) {
    if (isOpen && !wasOpen.current && pressedAt > page.openedAt) {
      scrollAfterPause(nativeEvent.layout.y);
    }
    wasOpen.current = isOpen;
  }

  return (
    <View onLayout={handleLayout} style={styles.section}>
      <IsSectionOpen value={isOpen}>{children}</IsSectionOpen>
    </View>
  );
}

const styles = StyleSheet.create({section: {gap: spacing.spacing3x}});
