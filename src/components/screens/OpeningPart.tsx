import {type ReactNode, useContext, useRef} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {Page} from '#/components/screens/ScreenWithFooter';
import {IsPartOpen} from '#/components/text/useHeading';
import {pressedAt} from '#/platform/presses';
import {spacing} from '#/theme/theme';

/**
 * A direct child of a `ScreenWithFooter` that scrolls into view after a press on the page has opened it.
 * What opens with the page leaves it where it begins. A screen reader is led to the part's first step.
 */
export function OpeningPart({isOpen, children}: {isOpen: boolean; children: ReactNode}) {
  const page = useContext(Page);
  const wasOpen = useRef(false);

  function followOpening({nativeEvent}: LayoutChangeEvent) {
    if (isOpen && !wasOpen.current && pressedAt > page.openedAt) {
      page.scrollTo(nativeEvent.layout.y);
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
