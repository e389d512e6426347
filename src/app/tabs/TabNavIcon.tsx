import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '#/svg/Icon';
import {sizes, spacing} from '#/theme/theme';

interface TabNavIconProps {
  name: IconName;
  color: string;
  /** A marker over the top left corner: something waits behind the tab. */
  IconTopLeft?: ReactNode;
  /** A marker at the left side, lower down. */
  IconLeft?: ReactNode;
}

export function TabNavIcon({name, color, IconTopLeft, IconLeft}: TabNavIconProps) {
  return (
    <View style={styles.box}>
      <View style={styles.topLeft}>{IconTopLeft}</View>
      <View style={styles.left}>{IconLeft}</View>
      <Icon name={name} size={sizes.navigationIcon} color={color} strokeWidth={1.5} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {paddingTop: spacing.spacing1x},
  topLeft: {position: 'absolute', zIndex: 1, top: 5, left: -8},
  left: {position: 'absolute', zIndex: 1, top: 18, left: -4},
});
