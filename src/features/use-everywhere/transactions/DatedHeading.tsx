import {StyleSheet, Text} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

/** The heading for one day. Extends to the edges. */
export const DatedHeading = ({date}: {date: string}) => (
  <Text aria-level={3} role="heading" style={styles.heading}>
    {date}
  </Text>
);

const styles = StyleSheet.create({
  heading: {
    ...textStyles.bold,
    marginHorizontal: -spacing.gutter,
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
    backgroundColor: customColors.ueBackgroundColor,
  },
});
