import type {ComponentType, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {SvgProps} from 'react-native-svg';
import {sizes, spacing} from '#/theme/theme';

interface TabNavIconProps {
  Drawing: ComponentType<SvgProps>;
  color: string;
  /** A marker at the top left corner of the icon. */
  IconTopLeft?: ReactNode;
  /** A marker at the left side of the icon, below the top corner. */
  IconLeft?: ReactNode;
}

export function TabNavIcon({Drawing, color, IconTopLeft, IconLeft}: TabNavIconProps) {
  const size = sizes.navigationIcon;
  return (
    <View style={styles.box}>
      <View style={styles.topLeft}>{IconTopLeft}</View>
      <View style={styles.left}>{IconLeft}</View>
      <Drawing width={size} height={size} stroke={color} fill={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {paddingTop: spacing.spacing1x},
  topLeft: {position: 'absolute', zIndex: 1, top: 5, left: -8},
  left: {position: 'absolute', zIndex: 1, top: 18, left: -4},
});
