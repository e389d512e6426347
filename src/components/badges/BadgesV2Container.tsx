import {ScrollView, StyleSheet, View} from 'react-native';
import type {BadgeV2} from '#/api/types/badge';
import {spacing} from '#/theme/theme';
import {getBadgeV2} from './badges';

export function BadgesV2Container({badges}: {badges: BadgeV2[]}) {
  return (
    <ScrollView
      contentContainerStyle={styles.badges}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {badges.map((badge, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a badge has no identity
        <View key={`badge-${index}`} style={styles.badge}>
          {getBadgeV2(badge)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {flexGrow: 0},
  // Leaves space for round badges, which extend beyond the lower right corner of their parent.
  badges: {
    paddingVertical: spacing.spacingQuarterx,
    paddingRight: spacing.spacingQuarterx,
    gap: spacing.spacing1x,
  },
  badge: {minWidth: 20, minHeight: 20},
});
