import {StyleSheet} from 'react-native';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {customColors, sizes, spacing} from '#/theme/theme';

/** The glow lies inside the field, where its label interrupts it. */
const GLOW = 3;

/** How much of the field's edge its label covers: the border and the glow. */
export const EDGE = 1 + GLOW;

/** The look of all fields, with a border that shows their state. */
export const fieldStyles = StyleSheet.create({
  text: {...textStyles.label, textAlign: 'left'},
  /** Makes room for the label on the border. */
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
    boxShadow: `inset 0 0 0 ${GLOW}px ${customColors.tavuLightBlue}`,
  },
  focusedLine: {borderColor: readableBlue},
  wrong: {borderColor: readableColor(customColors.alert)},
  locked: {
    borderColor: customColors.tavuLightGray,
    backgroundColor: customColors.greyBackground,
    color: readableColor(customColors.tertiaryText),
  },
});
