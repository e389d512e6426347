import {StyleSheet, Text} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

/** A row that opens another screen. */
export const ArrowButton = ({title, onPress}: {title: string; onPress: () => void}) => (
  <MultiplatformPressable onPress={onPress} style={styles.row}>
    <Text style={[textStyles.label, styles.title]}>{title}</Text>
    <Icon color={customColors.tertiaryText} name="chevron-right" size={20} />
  </MultiplatformPressable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.spacing7x,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.gutter,
    borderRadius: spacing.cardBorderRadius,
    backgroundColor: customColors.greyBackground,
  },
  title: {flex: 1},
});
