import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {useAnnouncement} from '#/platform/announcement';
import {customColors, spacing} from '#/theme/theme';

type PaymentNoteProps = {text: string; style?: StyleProp<TextStyle>};

/** A message about a payment that the user has made. */
export const PaymentNote = ({text, style}: PaymentNoteProps) => (
  <Text {...useAnnouncement(text, 'status')} style={[styles.note, style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  note: {
    ...textStyles.bold,
    padding: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
});
