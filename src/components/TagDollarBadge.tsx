/*
 * Draws a tag icon and a short text in a blue pill that is as wide as its content, with a variant
 * for the marketplace.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {readableBlue} from './readableColor';
import {textStyles} from './textStyles';

type TagDollarBadgeProps = {
  text: string;
  /** Gives the tag the square corners of the marketplace. */
  isMarketplace?: boolean;
};

export function TagDollarBadge({text, isMarketplace = false}: TagDollarBadgeProps) {
  return (
    <View style={[styles.tag, isMarketplace && styles.square]}>
      <Icon color={readableBlue} name="tag" size={14} />
      <Text style={[textStyles.bold, styles.text]}>{text}</Text>
    </View>
  );
}

/**
 * `square` reduces the radius and adds vertical padding. The horizontal padding stays at
 * `spacing1x`, because `paddingHorizontal` takes precedence over `padding` even when the latter
 * comes later.
 */
const styles = StyleSheet.create({
  tag: {
    minHeight: 20,
    paddingHorizontal: spacing.spacing1x,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.spacingHalfx,
    borderRadius: spacing.spacing8x,
    backgroundColor: customColors.bannerBlue,
  },
  square: {padding: spacing.spacingHalfx, borderRadius: spacing.spacingHalfx},
  text: {flexShrink: 1, fontSize: 12, color: readableBlue},
});
