import {StyleSheet, Text, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Present} from '#/svg/marks/Present';
import {customColors, spacing} from '#/theme/theme';

export const RewardHighlightCard = () => (
  <View style={styles.card}>
    <Present size={32} />
    <View style={styles.texts}>
      <Text style={styles.title}>{translate('streak.detail.reward.highlight.title')}</Text>
      <Text style={textStyles.body}>{translate('streak.detail.reward.highlight.subtitle')}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    padding: spacing.gutter,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.bannerBlue,
  },
  texts: {flex: 1},
  title: {...textStyles.badge, color: readableBlue},
});
