import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, sizes, spacing} from '#/theme/theme';
import {textStyles} from './textStyles';

type TextIconProps = {
  icon: IconName;
  text: string;
  color?: string;
  onPress?: () => void;
  /** Limits the number of lines, and shows the text in the small caption style. */
  numberOfLines?: number;
  /** An element at the end of the row. */
  endChild?: ReactNode;
  style?: StyleProp<ViewStyle>;
  alignContent?: ViewStyle['alignItems'];
  iconStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** No screen uses this component yet. `sharedComponents` offers it. */
export function TextIcon({
  icon,
  text,
  color,
  onPress,
  numberOfLines,
  endChild,
  style,
  alignContent = 'center',
  iconStyle,
  textStyle,
}: TextIconProps) {
  return (
    <MultiplatformPressable
      accessibilityRole={onPress && 'button'}
      onPress={onPress}
      style={[style, styles.row, {alignItems: alignContent}, !!onPress && styles.target]}
    >
      <View style={iconStyle}>
        <Icon color={colors.onSurface} name={icon} size={sizes.icon} />
      </View>
      <Text
        numberOfLines={numberOfLines}
        style={[
          numberOfLines ? textStyles.caption : textStyles.label,
          styles.text,
          !!color && {color},
          textStyle,
        ]}
      >
        {text}
      </Text>
      {endChild}
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  row: {width: '100%', minHeight: 24, flexDirection: 'row', gap: spacing.spacing1x},
  target: {minHeight: 44},
  text: {flex: 1},
});
