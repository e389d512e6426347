import {StyleSheet} from 'react-native';
import {customColors, secondaryFont, spacing} from '#/theme/theme';

/** The frame of the boxed fields, and what stands in it. */
export const fieldBox = StyleSheet.create({
  box: {
    height: spacing.spacing7x * 1.1,
    padding: spacing.spacing1x,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: customColors.onSurfaceSecondary,
  },
  active: {borderColor: customColors.tavuBlue},
  text: {
    ...secondaryFont.regular,
    flex: 1,
    fontSize: spacing.spacing2AndQuarterx,
    color: customColors.secondaryText,
  },
});
