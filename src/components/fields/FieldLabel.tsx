import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';
import {useFormLock} from './FormLock';
import {BORDER_AND_RING_WIDTH} from './fieldStyles';

/**
 * The label on the top border of a field. Hidden from screen readers, because the field has the same
 * accessible name.
 */
export function FieldLabel({text}: {text?: string}) {
  const {isGrey} = useFormLock();
  return text ? (
    <View aria-hidden style={styles.place}>
      <View style={[styles.gap, isGrey && styles.grey]} />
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
  place: {
    position: 'absolute',
    top: 0,
    transform: [{translateY: '-50%'}],
    left: spacing.spacing1x,
    maxWidth: '90%',
    paddingHorizontal: spacing.spacingHalfx,
    pointerEvents: 'none',
  },
  // A strip that hides the field's border behind the label. It doesn't extend above the border, because the
  // background there may have another colour.
  gap: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    height: BORDER_AND_RING_WIDTH,
    backgroundColor: customColors.white,
  },
  grey: {backgroundColor: customColors.greyBackground},
  label: {lineHeight: 16},
});
