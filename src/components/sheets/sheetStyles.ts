import {StyleSheet} from 'react-native';
import {customColors, spacing} from '#/theme/theme';

/** What slides up over a screen, and the shade that it casts on it. */
export const sheetStyles = StyleSheet.create({
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.74)'},
  sheet: {
    borderTopLeftRadius: spacing.spacing2x,
    borderTopRightRadius: spacing.spacing2x,
    backgroundColor: customColors.white,
  },
});
