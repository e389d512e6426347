/*
 * Gives header buttons one shared size and rounding on top of `IconButton`, whose `color` is
 * called `iconColor` here.
 */
import {IconButton, type IconButtonProps} from '#/components/buttons/IconButton';

type NavigationIconButtonProps = Omit<IconButtonProps, 'color'> & {iconColor?: string};
export type NavigationButtonProps = Omit<NavigationIconButtonProps, 'icon' | 'label'>;

export function NavigationIconButton({iconColor, style, ...rest}: NavigationIconButtonProps) {
  // The caller's `style` comes last, so it can replace the default radius, whereas `size` follows
  // the spread and stays 28.
  return (
    <IconButton
      {...rest}
      color={iconColor}
      displayAndroidAsIOS
      size={28}
      style={[{borderRadius: 22}, style]}
    />
  );
}
