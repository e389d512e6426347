/*
 * Shows its children as centred text in the error colour, with the alert role so that screen
 * readers can announce it. The caller's `style` comes last and may override size and margins.
 */
import {StyleSheet, Text} from 'react-native';
import {colors, fonts, spacing} from '#/theme/theme';
import type {LabelProps} from './Label';
import {readableColor} from './readableColor';

export function ErrorLabel({children, style}: LabelProps) {
  return (
    <Text role="alert" style={[styles.text, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...fonts.regular,
    fontSize: 14,
    marginVertical: spacing.spacingHalfx,
    marginHorizontal: spacing.spacing2x,
    textAlign: 'center',
    color: readableColor(colors.error),
  },
});
