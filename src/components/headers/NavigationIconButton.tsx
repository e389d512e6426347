import {IconButton, type IconButtonProps} from '#/components/buttons/IconButton';

type NavigationIconButtonProps = Omit<IconButtonProps, 'color'> & {iconColor?: string};
export type NavigationButtonProps = Omit<NavigationIconButtonProps, 'icon' | 'label'>;

export function NavigationIconButton({iconColor, style, ...others}: NavigationIconButtonProps) {
  return (
    <IconButton
      {...others}
      color={iconColor}
      displayAndroidAsIOS
      size={28}
      style={[{borderRadius: 22}, style]}
    />
  );
}
