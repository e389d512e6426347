import {StyleSheet, Text} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {useAnnouncement} from '#/platform/announcement';
import {customColors, spacing} from '#/theme/theme';

/** A message about a payment that the user has made. */
export const PaymentNote = ({text}: {text: string}) => (
  <Text {...useAnnouncement(text, 'status')} style={styles.note}>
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
