import type {ReactNode, Ref} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {colors, spacing} from '#/theme/theme';

type ScreenWithFooterProps = {
  /** Stays visible below the scrolling content. */
  footer: ReactNode;
  children: ReactNode;
  /** The scroll view. */
  ref?: Ref<ScrollView>;
};

export function ScreenWithFooter({footer, children, ref}: ScreenWithFooterProps) {
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        ref={ref}
      >
        {children}
      </ScrollView>
      <View style={styles.footer}>{footer}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
  footer: {gap: spacing.spacing1x, padding: spacing.gutter, paddingTop: spacing.spacing1x},
});
