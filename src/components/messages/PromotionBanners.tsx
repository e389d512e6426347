import {StyleSheet, Text, View} from 'react-native';
import {adaptTextStyle, textStyles} from '#/components/text/textStyles';
import {fonts, spacing} from '#/theme/theme';

/** The back end may set its own look over the app's. */
type StyledLabel = {label: string; style?: object | null};

type PromotionBanner = {
  backgroundColor: string;
  emoji: string;
  title: StyledLabel;
  subtitle?: StyledLabel | null;
};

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
