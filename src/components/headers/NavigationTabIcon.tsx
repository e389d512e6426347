import {StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, sizes} from '#/theme/theme';

type NavigationTabIconProps = {
  icon: IconName;
  tabAction: string;
  /** The `tabAction`s of the tabs that have something new, as sent by the back end. */
  needsAttentionBadge?: string[] | null;
  tintColor?: string;
};

/** No screen uses this component yet. `sharedComponents` offers it. */
export function NavigationTabIcon({
  icon,
  tabAction,
  needsAttentionBadge,
  tintColor = colors.disabled,
}: NavigationTabIconProps) {
  return (
    <View style={styles.icon}>
      <Icon color={tintColor} name={icon} size={sizes.navigationIcon} strokeWidth={1} />
      {needsAttentionBadge?.includes(tabAction) && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: {alignSelf: 'center'},
  dot: {
    position: 'absolute',
    top: -2,
    right: -5,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colors.primary,
  },
});
