import {createContext, type ReactNode, useRef, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {SafeScreen, type SafeScreenProps} from '#/components/screens/SafeScreen';
import {ScreenFooter, TOAST_SPACE} from '#/components/screens/ScreenFooter';
import {spacing} from '#/theme/theme';

type ScreenWithFooterProps = Pick<SafeScreenProps, 'isLocked'> & {
  /** An element below the scrolling content that is always visible. */
  footer?: ReactNode;
  children: ReactNode;
};

/** Gives components access to the scrolling page that they are on. */
export const ScrollingPage = createContext({
  /** When the page opened, as a `performance.now()` time. */
  openedAt: 0,
  scrollTo(_y: number) {},
});

export function ScreenWithFooter({footer, isLocked, children}: ScreenWithFooterProps) {
  const scrollView = useRef<ScrollView>(null);
  const [page] = useState(() => ({
    openedAt: performance.now(),
    scrollTo: (y: number) => scrollView.current?.scrollTo({y, animated: true}),
  }));
  return (
    <SafeScreen isLocked={isLocked}>
      <ScrollView
        contentContainerStyle={[styles.content, !footer && styles.withoutFooter]}
        keyboardShouldPersistTaps="handled"
        ref={scrollView}
      >
        <ScrollingPage value={page}>{children}</ScrollingPage>
      </ScrollView>
      {footer && <ScreenFooter>{footer}</ScreenFooter>}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
  withoutFooter: {paddingBottom: TOAST_SPACE},
});
