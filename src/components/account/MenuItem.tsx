import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {BluePillWithText} from '#/components/badges/BluePillWithText';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {RightListArrow} from '#/components/cards/listArrows';
import {textStyles} from '#/components/text/textStyles';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, customColors, sizes, spacing} from '#/theme/theme';

type MenuItemProps = {
  text: string;
  icon?: IconName;
  color?: string;
  onPress?: () => void;
  /** An element after the text, such as a chip. */
  endChild?: ReactNode;
  badgeText?: string;
  hideCaret?: boolean;
  /** Shows an icon at the end of the row, which says that the row opens something outside of the app. */
  endIcon?: boolean;
  hideDivider?: boolean;
};

export function MenuItem({
  text,
  icon,
  color = customColors.secondaryText,
  onPress,
  endChild,
  badgeText,
  hideCaret = false,
  endIcon = false,
  hideDivider = false,
}: MenuItemProps) {
  return (
    <MultiplatformPressable
      accessibilityRole={onPress && 'button'}
      onPress={onPress}
      style={[styles.row, !hideDivider && styles.divider]}
    >
      {icon && <Icon color={colors.onSurface} name={icon} size={sizes.icon} />}
      <Text style={[textStyles.label, styles.text, {color}]}>{text}</Text>
      {endChild}
      {!!badgeText && <BluePillWithText text={badgeText} />}
      {!!onPress && !hideCaret && !devicePlatformIs('android') && (
        <View style={styles.caret}>
          <RightListArrow />
        </View>
      )}
      {endIcon && <Icon color={colors.onSurface} name="external-link" size={sizes.icon} />}
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.spacing7x,
    paddingVertical: spacing.spacing1x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  divider: {borderBottomWidth: 1, borderBottomColor: customColors.tavuLightGray},
  // Without `minWidth`, a long word such as an e-mail address would not break in a browser.
  text: {flex: 1, minWidth: 0},
  caret: {marginRight: -spacing.spacingThreeQuartersx},
});
