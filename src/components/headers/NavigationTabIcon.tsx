import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, sizes} from '#/theme/theme';

type NavigationTabIconProps = {icon: IconName; tabAction: string; tintColor?: string};

export function NavigationTabIcon({
  icon,
  tabAction,
  tintColor = colors.disabled,
}: NavigationTabIconProps) {
  const needsAttention = useSelector(
    (state: RootState) => !!state.bootstrap.payload?.needsAttentionBadge?.includes(tabAction),
  );
  return (
    <View style={styles.icon}>
      <Icon color={tintColor} name={icon} size={sizes.navigationIcon} strokeWidth={1} />
      {needsAttention && <View style={styles.dot} />}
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
