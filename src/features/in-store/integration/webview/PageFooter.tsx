import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {colors, shadows, spacing} from '#/theme/theme';
import {MissingCardButton} from '../../components/MissingCardButton';

/**
 * The footer below a merchant's page. Its minimum height keeps the page from jumping when the content
 * changes.
 */
export const PageFooter = ({height, children}: {height: number; children: ReactNode}) => (
  <ScreenFooter style={[styles.footer, {minHeight: height}]}>
    <MissingCardButton />
    {children}
  </ScreenFooter>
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
