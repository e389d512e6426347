import {StyleSheet, View} from 'react-native';
import {VipBadgeWithText, VipPlusBadgeWithText} from '#/components/badges/vipBadges';
import {spacing} from '#/theme/theme';
import {AccountScreenSectionTitle} from './AccountScreenSectionTitle';

type AccountScreenSectionTitleWithVipBadgeProps = {title: string; status?: string};

export function AccountScreenSectionTitleWithVipBadge({
  title,
  status,
}: AccountScreenSectionTitleWithVipBadgeProps) {
  return (
    <View style={styles.row}>
      <AccountScreenSectionTitle title={title} />
      {status === 'VIP_PLUS' ? <VipPlusBadgeWithText /> : <VipBadgeWithText />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacing1x},
});
