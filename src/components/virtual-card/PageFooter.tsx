import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {colors, shadows, spacing} from '#/theme/theme';

/** Lies under a shop's page. Only large letters make it higher, so that the page doesn't jump. */
export const PageFooter = ({height, children}: {height: number; children: ReactNode}) => (
  <View style={[styles.footer, {minHeight: height}]}>{children}</View>
);

const styles = StyleSheet.create({
  footer: {
    justifyContent: 'center',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
    borderTopLeftRadius: spacing.spacing2x,
    borderTopRightRadius: spacing.spacing2x,
    backgroundColor: colors.surface,
    boxShadow: shadows.card,
  },
});
