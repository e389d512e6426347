import {StyleSheet, Text} from 'react-native';
import {customColors, spacing} from '#/theme/theme';
import {readableBlue} from './readableColor';
import {textStyles} from './textStyles';

export function BluePillWithText({text}: {text: string}) {
  return <Text style={[textStyles.bold, styles.pill]}>{text}</Text>;
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: spacing.spacing1x,
    paddingVertical: spacing.spacingQuarterx,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: spacing.spacing1x + spacing.spacingQuarterx,
    backgroundColor: customColors.notificationBackground,
    color: readableBlue,
    fontSize: 12,
  },
});
