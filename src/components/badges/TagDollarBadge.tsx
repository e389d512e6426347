import {StyleSheet, Text} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {DollarTag} from '#/svg/marks/DollarTag';
import {customColors, spacing} from '#/theme/theme';
import {BadgeFrame} from './BadgeFrame';

type TagDollarBadgeProps = {
  text: string;
  /** Makes the corners less round, as on all badges of the marketplace. */
  isMarketplace?: boolean;
};

export function TagDollarBadge({text, isMarketplace = false}: TagDollarBadgeProps) {
  return (
    <BadgeFrame style={[styles.tag, isMarketplace && styles.square]}>
      <DollarTag color={readableBlue} size={14} />
      <Text style={[textStyles.badge, styles.text]}>{text}</Text>
    </BadgeFrame>
  );
}

export function TagDollarBadgeV2({text}: {text: string}) {
  return <TagDollarBadge isMarketplace text={text} />;
}

const styles = StyleSheet.create({
  tag: {backgroundColor: customColors.bannerBlue},
  square: {borderRadius: spacing.spacingHalfx},
  text: {flexShrink: 1, color: readableBlue},
});
