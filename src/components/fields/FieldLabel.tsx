import {StyleSheet, Text} from 'react-native';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors} from '#/theme/theme';

/** Sits on the top border of a boxed field. */
export function FieldLabel({text}: {text?: string}) {
  return text ? (
    <Text aria-hidden numberOfLines={1} style={[textStyles.body, styles.label]}>
      {text}
    </Text>
  ) : null;
}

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
