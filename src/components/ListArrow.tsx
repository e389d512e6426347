/*
 * Draws a grey icon at 0.7 times `spacing4x`, the shared base of the up, down and right arrows.
 * `overrideStyle` is applied last, so a caller can replace the end alignment.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

export type ListArrowProps = {overrideStyle?: StyleProp<ViewStyle>};

export function ListArrow({name, overrideStyle}: ListArrowProps & {name: IconName}) {
  return (
    <View style={[styles.arrow, overrideStyle]}>
      <Icon color={customColors.tavuGray} name={name} size={0.7 * spacing.spacing4x} />
    </View>
  );
}

const styles = StyleSheet.create({arrow: {alignSelf: 'flex-end'}});
