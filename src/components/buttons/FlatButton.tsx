import type {ReactNode} from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {fontOfWeight} from '#/components/text/fontOfWeight';
import {darkenForWhiteText, readableColor} from '#/components/text/readableColor';
import {colors, customColors, spacing} from '#/theme/theme';
import {MultiplatformPressable} from './MultiplatformPressable';

export type FlatButtonProps = {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows a spinner. Presses still count: set `disabled` as well to stop them. */
  loading?: boolean;
  mode?: 'contained' | 'outlined' | 'text';
  /** The fill of a contained button. */
  color?: string;
  textColor?: string;
  fontWeight?: TextStyle['fontWeight'];
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  /** Drawn before the text. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  hideRippleOverflow?: boolean;
};

export function FlatButton({
  text,
  onPress,
  disabled = false,
  loading = false,
  mode = 'contained',
  color = colors.primary,
  textColor,
  fontWeight,
  borderColor = customColors.tavuBlue,
  borderWidth = mode === 'outlined' ? 1 : 0,
  borderRadius = spacing.spacing3x,
  icon,
  style,
  textStyle,
  contentStyle,
  hideRippleOverflow = true,
}: FlatButtonProps) {
  const {fontWeight: weight, ...ownTextStyle} = StyleSheet.flatten(textStyle) ?? {};
  const modeColor = mode === 'contained' ? colors.surface : colors.primary;
  const labelColor = disabled
    ? customColors.tertiaryText
    : readableColor(textColor ?? ownTextStyle.color ?? modeColor);
  return (
    <MultiplatformPressable
      aria-busy={loading}
      disabled={disabled}
      hideRippleOverflow={hideRippleOverflow}
      onPress={onPress}
      style={[
        mode === 'contained' && {
          backgroundColor: labelColor === colors.surface ? darkenForWhiteText(color) : color,
        },
        borderWidth > 0 && {borderWidth, borderColor: disabled ? '#C4C4C4' : borderColor},
        style,
        {borderRadius},
        disabled && mode !== 'outlined' && styles.disabled,
      ]}
    >
      <View style={[styles.content, contentStyle]}>
        {loading && <ActivityIndicator color={labelColor} size="small" />}
        {icon}
        <Text
          style={[
            styles.text,
            fontOfWeight(fontWeight ?? weight),
            ownTextStyle,
            {color: labelColor},
          ]}
        >
          {text}
        </Text>
      </View>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  disabled: {backgroundColor: '#EFEFEF'},
  content: {
    minHeight: spacing.spacing6x,
    paddingHorizontal: spacing.spacing2x,
    paddingVertical: spacing.spacingHalfx,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing1x,
  },
  text: {fontSize: 16, textAlign: 'center', flexShrink: 1},
});
