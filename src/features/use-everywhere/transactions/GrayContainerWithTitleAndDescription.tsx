import {StyleSheet, Text, View} from 'react-native';
import type {LabelledText} from '#/api/types/money';
import {textStyles} from '#/components/text/textStyles';
import {customColors, spacing} from '#/theme/theme';

/** A value with a label, in a grey box. Renders nothing without a `text`. */
export const GrayContainerWithTitleAndDescription = ({text}: {text?: LabelledText | null}) =>
  text ? (
    <View style={styles.box}>
      <Text style={textStyles.caption}>{text.label}</Text>
      <Text style={textStyles.bold}>{text.value}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    flexShrink: 1,
    gap: spacing.spacingQuarterx,
    padding: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
});
