import {type ReactNode, useContext, useEffect, useRef} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {Page} from '#/components/screens/ScreenWithFooter';
import {IsPartOpen} from '#/components/text/useHeading';
import {PAUSE_MS, pressedAt} from '#/platform/meantPresses';
import {spacing} from '#/theme/theme';

/**
 * A direct child of a `ScreenWithFooter` that scrolls into view after a press on the page has opened it.
 * What opens with the page leaves it where it begins. A screen reader is led to the part's first step.
 */
export function OpeningPart({isOpen, children}: {isOpen: boolean; children: ReactNode}) {
  const page = useContext(Page);
  /** Unknown until the part was drawn. */
  const wasOpen = useRef<boolean>(undefined);
  const top = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** Not while a second tap may still come, for which the page has to hold still. */
  function scrollOnceCalm() {
    const pause = pressedAt + PAUSE_MS - performance.now();
    if (pause > 0) {
      timer.current = setTimeout(scrollOnceCalm, pause);
    } else {
      page.scrollTo(top.current);
    }
  }

  function followOpening({nativeEvent}: LayoutChangeEvent) {
    top.current = nativeEvent.layout.y;
    if (isOpen !== wasOpen.current) {
      clearTimeout(timer.current);
      // What stood there closed was opened by a press. What appears may belong to the page's own
      // opening: a second tap on what has led here isn't meant for it.
      if (isOpen && (wasOpen.current === false || pressedAt > page.openedAt + PAUSE_MS)) {
        scrollOnceCalm();
      }
    }
    wasOpen.current = isOpen;
  }

  return (
    <View onLayout={followOpening} style={styles.part}>
      <IsPartOpen value={isOpen}>{children}</IsPartOpen>
    </View>
  );
}

const styles = StyleSheet.create({part: {gap: spacing.spacing3x}});
