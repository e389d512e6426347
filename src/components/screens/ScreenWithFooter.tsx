import {createContext, type ReactNode, useRef, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {spacing} from '#/theme/theme';

type ScreenWithFooterProps = {
  /** Stays visible below the scrolling content. */
  footer?: ReactNode;
  children: ReactNode;
};

/** The scrolling page that contains a component. */
export const Page = createContext({
  /** When the page opened, as a `performance.now()` time. */
  openedAt: 0,
  scrollTo(_y: number) {},
});

export function ScreenWithFooter({footer, children}: ScreenWithFooterProps) {
  const scrollView = useRef<ScrollView>(null);
  const [page] = useState(() => ({
    openedAt: performance.now(),
    scrollTo: (y: number) => scrollView.current?.scrollTo({y, animated: true}),
  }));
  return (
    <SafeScreen>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        ref={scrollView}
      >
        <Page value={page}>{children}</Page>
      </ScrollView>
      {footer && <ScreenFooter>{footer}</ScreenFooter>}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
});
