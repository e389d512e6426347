import {StyleSheet, Text} from 'react-native';
import {colors, spacing} from '#/theme/theme';
import type {LabelProps} from './Label';
import {readableColor} from './readableColor';
import {textStyles} from './textStyles';

export function ErrorLabel({children, style}: LabelProps) {
  return (
    <Text role="alert" style={[styles.text, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...textStyles.body,
    marginVertical: spacing.spacingHalfx,
    marginHorizontal: spacing.spacing2x,
    textAlign: 'center',
    color: readableColor(colors.error),
  },
});
