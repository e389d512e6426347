import {StyleSheet, Text, View} from 'react-native';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {readableColor} from './readableColor';
import {textStyles} from './textStyles';

/** A badge as the back end sends it: of a type that the app knows, or else drawn as it says. */
export interface BadgeV2 {
  type: string;
  text: string;
  textColor?: string | null;
  backgroundColor?: string | null;
  /** Only whether it is there counts. */
  icon?: unknown;
}

export function DefaultBadge({badge}: {badge: BadgeV2}) {
  const color = badge.textColor || readableColor(customColors.tavuBlue);
  return (
    <View style={[styles.badge, !!badge.backgroundColor && {backgroundColor: badge.backgroundColor}]}>
      {!!badge.icon && <Icon color={color} name="sparkle" size={12} />}
      <Text style={[textStyles.bold, styles.text, {color}]}>{badge.text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minHeight: 20,
    paddingHorizontal: spacing.spacing1x,
    paddingVertical: spacing.spacingQuarterx,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.spacingHalfx,
    borderRadius: 50,
  },
  text: {flexShrink: 1, fontSize: 12},
});
