import {StyleSheet, View} from 'react-native';
import {spacing} from '#/theme/theme';
import {AccountScreenSectionTitle} from './AccountScreenSectionTitle';
import {VipBadgeWithText} from './VipBadgeWithText';
import {VipPlusBadgeWithText} from './VipPlusBadgeWithText';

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
