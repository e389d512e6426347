import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ScreenFoot} from '#/components/screens/ScreenFoot';
import {colors, shadows, spacing} from '#/theme/theme';

/** Lies under a shop's page. Its height is fixed, so that the page doesn't jump. */
export const PageFooter = ({height, children}: {height: number; children: ReactNode}) => (
  <ScreenFoot style={[styles.footer, {height}]}>{children}</ScreenFoot>
);

const styles = StyleSheet.create({
  footer: {
    justifyContent: 'center',
    paddingBottom: 0,
    paddingTop: 0,
    borderTopLeftRadius: spacing.spacing2x,
    borderTopRightRadius: spacing.spacing2x,
    backgroundColor: colors.surface,
    boxShadow: shadows.card,
  },
});
