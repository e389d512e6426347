import {StyleSheet, Text} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

/** Sits on the top border of a boxed field, which has the same text as accessibility label. */
export function FieldLabel({text}: {text?: string}) {
  return text ? (
    <Text
      aria-hidden
      maxFontSizeMultiplier={1.3}
      numberOfLines={1}
      style={[textStyles.caption, styles.label]}
    >
      {text}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    transform: [{translateY: '-50%'}],
    left: spacing.spacing1x,
    maxWidth: '90%',
    paddingHorizontal: spacing.spacingHalfx,
    lineHeight: 16,
    backgroundColor: customColors.white,
    pointerEvents: 'none',
  },
});
