import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {GoldBackground} from '#/components/cards/GoldBackground';
import {Spinner} from '#/components/messages/Spinner';
import {fontOfWeight} from '#/components/text/fontOfWeight';
import {
  darkenForWhiteText,
  readableBlue,
  readableColor,
  textColorOnGold,
} from '#/components/text/readableColor';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, customColors, spacing} from '#/theme/theme';
import {GuardedPressable} from './GuardedPressable';
import {MultiplatformPressable} from './MultiplatformPressable';

export type FlatButtonProps = {
  text: string;
  /** The accessible name, if other buttons on the screen have the same text. */
  accessibilityLabel?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows a spinner. The button can still be pressed, unless `disabled` is set too. */
  loading?: boolean;
  /**
   * Set this if a press signs, pays, orders, deletes or logs out. The second tap of a double tap is then
   * ignored, because the user can't have read the button yet.
   */
  isGuarded?: boolean;
  /**
   * Use "contained" for the main action, "outlined" for one of several equal actions, and "text" for a
   * secondary action.
   */
  mode?: 'contained' | 'outlined' | 'text';
  /** A smaller size for use in a row or a card. */
  isSmall?: boolean;
  /** The background of a contained button. Can be the theme's `goldGradient`. */
  color?: string;
  textColor?: string;
  fontWeight?: TextStyle['fontWeight'];
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  /** The icon before the text. */
  icon?: IconName;
  /** The icon after the text. */
  endIcon?: IconName;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  hideRippleOverflow?: boolean;
};

/**
 * The colours of a disabled button. Also used by buttons that look disabled, but explain why when they are
 * pressed.
 */
export const disabledColors = {fill: '#E4E4E4', label: '#616161'};

/** A button with a text and optional icons. Most other buttons are variants of this one. */
export function FlatButton({
  text,
  onPress,
  disabled = false,
  loading = false,
  isGuarded = false,
  accessibilityLabel = isGuarded ? text : undefined,
  mode = 'contained',
  isSmall = false,
  color = readableBlue,
  textColor,
  fontWeight,
  borderColor = readableBlue,
  borderWidth = mode === 'outlined' ? 1 : 0,
  borderRadius = spacing.spacing3x,
  icon,
  endIcon,
  style,
  textStyle,
  contentStyle,
  hideRippleOverflow = true,
}: FlatButtonProps) {
  const {fontWeight: weight = 'bold', ...ownTextStyle} = StyleSheet.flatten(textStyle) ?? {};
  const Pressable = isGuarded ? GuardedPressable : MultiplatformPressable;
  const isGold = color === customColors.goldGradient;
  const modeColor = mode === 'contained' ? colors.surface : readableBlue;
  const labelColor = disabled
    ? disabledColors.label
    : String(
        isGold ? textColorOnGold : readableColor(textColor ?? ownTextStyle.color ?? modeColor),
      );
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      disabled={disabled}
      hideRippleOverflow={hideRippleOverflow}
      onPress={onPress}
      style={[
        mode === 'contained' &&
          !isGold && {
            backgroundColor: labelColor === colors.surface ? darkenForWhiteText(color) : color,
          },
        borderWidth > 0 && {borderWidth, borderColor: disabled ? '#C4C4C4' : borderColor},
        isGold && styles.gold,
        style,
        {borderRadius},
        disabled && mode === 'contained' && styles.disabled,
      ]}
    >
      {isGold && !disabled && <GoldBackground />}
      <View style={[styles.content, isSmall && styles.smallContent, contentStyle]}>
        <View style={[styles.label, loading && styles.hidden]}>
          {icon && <Icon color={labelColor} name={icon} size={ICON_SIZE} />}
          <Text
            style={[
              styles.text,
              isSmall && styles.smallText,
              fontOfWeight(fontWeight ?? weight),
              ownTextStyle,
              {color: labelColor},
            ]}
          >
            {text}
          </Text>
          {endIcon && <Icon color={labelColor} name={endIcon} size={ICON_SIZE} />}
        </View>
        {loading && (
          <Spinner aria-hidden color={labelColor} size="small" style={StyleSheet.absoluteFill} />
        )}
      </View>
    </Pressable>
  );
}

const ICON_SIZE = 16;

const styles = StyleSheet.create({
  disabled: {backgroundColor: disabledColors.fill},
  gold: {overflow: 'hidden'},
  content: {
    minHeight: spacing.spacing6x,
    paddingHorizontal: spacing.spacing2x,
    paddingVertical: spacing.spacingHalfx,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A touch target must be at least 44 px high.
  smallContent: {minHeight: 44},
  label: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing1x,
  },
  // While the spinner is visible, the label is transparent instead of removed, so that the button keeps its
  // width and its accessible name.
  hidden: {opacity: 0},
  text: {fontSize: 16, textAlign: 'center', flexShrink: 1},
  smallText: {fontSize: 14},
});
