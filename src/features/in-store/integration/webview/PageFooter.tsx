import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {colors, shadows, spacing} from '#/theme/theme';

/**
 * A footer below a merchant's page. It only grows with a large system font, so that the page doesn't jump.
 */
export const PageFooter = ({height, children}: {height: number; children: ReactNode}) => (
  <ScreenFooter style={[styles.footer, {minHeight: height}]}>{children}</ScreenFooter>
);

const styles = StyleSheet.create({
  footer: {
    justifyContent: 'center',
    paddingBottom: spacing.spacing1x,
    borderTopLeftRadius: spacing.spacing2x,
    borderTopRightRadius: spacing.spacing2x,
    backgroundColor: colors.surface,
    boxShadow: shadows.card,
  },
});
