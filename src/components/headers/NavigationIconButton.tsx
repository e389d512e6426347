import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {Icon, type IconName} from '#/svg/Icon';
import {customColors} from '#/theme/theme';

export type NavigationButtonProps = {
  onPress?: () => void;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
};

type NavigationIconButtonProps = NavigationButtonProps & {icon: IconName; label: string};

export function NavigationIconButton({
  icon,
  label,
  onPress,
  iconColor = customColors.secondaryText,
  style,
}: NavigationIconButtonProps) {
  return (
    <MultiplatformPressable
      accessibilityLabel={label}
      displayAndroidAsIOS
      onPress={onPress}
      style={[styles.box, style]}
    >
      <Icon color={iconColor} name={icon} size={28} />
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  box: {width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center'},
});
