import {createContext, type ReactNode, type Ref, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFoot} from '#/components/screens/ScreenFoot';
import {spacing} from '#/theme/theme';

type ScreenWithFooterProps = {
  /** Stays visible below the scrolling content. */
  footer?: ReactNode;
  children: ReactNode;
  /** The scroll view. */
  ref?: Ref<ScrollView>;
};

/** When the page around a component was opened, on the clock of `performance.now()`. */
export const PageOpening = createContext(0);

export function ScreenWithFooter({footer, children, ref}: ScreenWithFooterProps) {
  const [openedAt] = useState(() => performance.now());
  return (
    <SafeScreen>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        ref={ref}
      >
        <PageOpening value={openedAt}>{children}</PageOpening>
      </ScrollView>
      {footer && <ScreenFoot>{footer}</ScreenFoot>}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
});
