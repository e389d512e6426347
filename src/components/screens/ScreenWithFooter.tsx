import type {ReactNode, Ref} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFoot} from '#/components/screens/ScreenFoot';
import {spacing} from '#/theme/theme';

type ScreenWithFooterProps = {
  /** Stays visible below the scrolling content. */
  footer: ReactNode;
  children: ReactNode;
  /** The scroll view. */
  ref?: Ref<ScrollView>;
};

export function ScreenWithFooter({footer, children, ref}: ScreenWithFooterProps) {
  return (
    <SafeScreen>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        ref={ref}
      >
        {children}
      </ScrollView>
      {footer && <ScreenFoot>{footer}</ScreenFoot>}
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
});
