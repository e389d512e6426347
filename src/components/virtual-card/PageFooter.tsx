import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {colors, shadows, spacing} from '#/theme/theme';

/** Lies under a shop's page. Its height is fixed, so that the page doesn't jump. */
export const PageFooter = ({height, children}: {height: number; children: ReactNode}) => (
  <View style={[styles.footer, {height}]}>{children}</View>
);

const styles = StyleSheet.create({
  footer: {
    justifyContent: 'center',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.gutter,
    borderTopLeftRadius: spacing.spacing2x,
    borderTopRightRadius: spacing.spacing2x,
    backgroundColor: colors.surface,
    boxShadow: shadows.card,
  },
});
