import {StyleSheet, Text, View} from 'react-native';
import type {PromotionBanner} from '#/api/types/banner';
import {adaptTextStyle, textStyles} from '#/components/text/textStyles';
import {fonts, spacing} from '#/theme/theme';

export function PromotionBanners({banners}: {banners: PromotionBanner[]}) {
  return banners.map(({backgroundColor, emoji, title, subtitle}, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a banner has no identity
    <View key={index} style={[styles.banner, {backgroundColor}]}>
      <Text style={styles.emoji}>{emoji}</Text>
      <View style={styles.texts}>
        <Text style={[textStyles.bold, adaptTextStyle(title.style)]}>{title.label}</Text>
        {subtitle && (
          <Text style={[textStyles.caption, fonts.light, adaptTextStyle(subtitle.style)]}>
            {subtitle.label}
          </Text>
        )}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  banner: {
    marginVertical: spacing.spacingHalfx,
    paddingHorizontal: spacing.spacing2x,
    paddingVertical: spacing.spacingOneAndHalfx,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing2x,
  },
  emoji: {minWidth: 28, fontSize: 20, textAlign: 'center'},
  texts: {flex: 1},
});
