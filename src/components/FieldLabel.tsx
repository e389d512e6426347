/*
 * Draws a small caption over a field's border, or nothing when the text is missing or empty.
 */
import {StyleSheet, Text} from 'react-native';
import {customColors} from '#/theme/theme';
import {readableColor} from './readableColor';
import {textStyles} from './textStyles';

/** Sits on the top border of a boxed field. */
export function FieldLabel({text}: {text?: string}) {
  return text ? (
    <Text aria-hidden numberOfLines={1} style={[textStyles.body, styles.label]}>
      {text}
    </Text>
  ) : null;
}

/**
 * With `top: -10` and a line height of 18 the label reaches from 10 above the edge to 8 below it,
 * and its white background hides the border behind. Touches pass through to the field.
 */
const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: -10,
    left: 10,
    maxWidth: '90%',
    paddingHorizontal: 5,
    lineHeight: 18,
    color: readableColor(customColors.tavuGray),
    backgroundColor: customColors.white,
    pointerEvents: 'none',
  },
});
