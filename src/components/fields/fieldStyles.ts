import {StyleSheet} from 'react-native';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors, sizes, spacing} from '#/theme/theme';

/**
 * The width of the light blue ring in a focused field. The ring is inside the border, so that the label can
 * cover it.
 */
const FOCUS_RING_WIDTH = 3;

/** The total width of a focused field's border and the ring inside it. The field's label must cover both. */
export const BORDER_AND_RING_WIDTH = 1 + FOCUS_RING_WIDTH;

/** The styles of all fields. The colour of the border shows whether a field is focused, invalid or locked. */
export const fieldStyles = StyleSheet.create({
  text: {...textStyles.label, textAlign: 'left'},
  /** Leaves space for the label on the border. */
  labelled: {marginTop: spacing.spacing1x},
  box: {
    minHeight: spacing.spacing7x,
    padding: spacing.spacingOneAndHalfx,
    borderWidth: 1,
    borderRadius: spacing.spacing1x,
    borderColor: customColors.tertiaryText,
    backgroundColor: customColors.white,
  },
  line: {
    height: sizes.inputHeight,
    borderBottomWidth: 1,
    borderColor: customColors.tertiaryText,
    backgroundColor: customColors.white,
    textAlign: 'center',
  },
  focused: {
    borderColor: readableBlue,
    boxShadow: `inset 0 0 0 ${FOCUS_RING_WIDTH}px ${customColors.tavuLightBlue}`,
  },
  focusedLine: {borderColor: readableBlue},
  wrong: {borderColor: readableColor(customColors.alert)},
  locked: {
    borderColor: customColors.tavuLightGray,
    backgroundColor: customColors.greyBackground,
  },
  lockedText: {color: readableColor(customColors.tertiaryText)},
});
