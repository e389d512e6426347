import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, spacing} from '#/theme/theme';

type EverywhereExplainerContainerProps = {
  title: string;
  description: string;
  backgroundColor: string;
  icon: IconName;
};

/** One reason to get the card. */
export const EverywhereExplainerContainer = ({
  title,
  description,
  backgroundColor,
  icon,
}: EverywhereExplainerContainerProps) => (
  <View style={styles.row}>
    <View style={[styles.square, {backgroundColor}]}>
      <Icon color={colors.onSurface} name={icon} size={28} />
    </View>
    <View style={styles.texts}>
      <Text style={textStyles.title}>{title}</Text>
      <Text style={textStyles.body}>{description}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing2x},
  square: {
    width: spacing.spacing7x,
    height: spacing.spacing7x,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.spacing2x,
  },
  texts: {flex: 1, gap: spacing.spacingQuarterx},
});
