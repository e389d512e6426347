import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {Icon, type IconName} from '#/svg/Icon';
import {MultiplatformPressable} from './MultiplatformPressable';

export type IconButtonProps = Omit<ComponentProps<typeof MultiplatformPressable>, 'children'> & {
  icon: IconName;
  /** The accessible name of the button. */
  label: string;
  color?: string;
  size?: number;
};

/** A pressable icon in the middle of a large touch target. */
export function IconButton({icon, label, color, size, style, ...rest}: IconButtonProps) {
  return (
    <MultiplatformPressable {...rest} accessibilityLabel={label} style={[styles.target, style]}>
      <Icon color={color} name={icon} size={size} />
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  target: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
});
