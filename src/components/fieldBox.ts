import {StyleSheet} from 'react-native';
import {customColors, spacing} from '#/theme/theme';

/** The frame that the boxed fields share. */
export const fieldBox = StyleSheet.create({
  box: {
    height: spacing.spacing7x * 1.1,
    padding: spacing.spacing1x,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: customColors.onSurfaceSecondary,
  },
  active: {borderColor: customColors.tavuBlue},
});
