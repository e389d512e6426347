import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

/** Sits on the top border of a boxed field, which has the same text as accessibility label. */
export function FieldLabel({text}: {text?: string}) {
  return text ? (
    <View aria-hidden style={styles.gap}>
      <Text
        maxFontSizeMultiplier={1.3}
        numberOfLines={1}
        style={[textStyles.caption, styles.label]}
      >
        {text}
      </Text>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  // As high as the border, which it interrupts. Above it may lie any colour.
  gap: {
    position: 'absolute',
    top: 0,
    left: spacing.spacing1x,
    maxWidth: '90%',
    height: 1,
    paddingHorizontal: spacing.spacingHalfx,
    backgroundColor: customColors.white,
    pointerEvents: 'none',
  },
  label: {flexShrink: 0, lineHeight: 16, transform: [{translateY: '-50%'}]},
});
