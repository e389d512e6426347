import {type ReactNode, type RefObject, useRef} from 'react';
import {type LayoutChangeEvent, type ScrollView, StyleSheet, View} from 'react-native';
import {IsPartOpen} from '#/components/text/useHeading';
import {spacing} from '#/theme/theme';

type OpeningPartProps = {
  isOpen: boolean;
  /** The page that contains the part as a direct child of its scrolling content. */
  page: RefObject<ScrollView | null>;
  children: ReactNode;
};

/** A part of a page that scrolls into view when it opens. A screen reader is led to its first step. */
export function OpeningPart({isOpen, page, children}: OpeningPartProps) {
  const wasOpen = useRef(false);

  function followOpening({nativeEvent}: LayoutChangeEvent) {
    if (isOpen && !wasOpen.current) {
      page.current?.scrollTo({y: nativeEvent.layout.y, animated: true});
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
