import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';
import {EDGE} from './fieldStyles';

/** Sits on the top border of a boxed field, which has the same text as accessibility label. */
export function FieldLabel({text, isLocked = false}: {text?: string; isLocked?: boolean}) {
  return text ? (
    <View aria-hidden style={[styles.gap, isLocked && styles.locked]}>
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
  // Interrupts the edge. The ground above it may have any colour.
  gap: {
    position: 'absolute',
    top: 0,
    left: spacing.spacing1x,
    maxWidth: '90%',
    height: EDGE,
    paddingHorizontal: spacing.spacingHalfx,
    backgroundColor: customColors.white,
    pointerEvents: 'none',
  },
  locked: {backgroundColor: customColors.greyBackground},
  label: {flexShrink: 0, lineHeight: 16, transform: [{translateY: '-50%'}]},
});
