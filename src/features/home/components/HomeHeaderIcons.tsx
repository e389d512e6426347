import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {VipBadgeWithText, VipPlusBadgeStandalone} from '#/components/badges/vipBadges';
import {TouchDownPressable} from '#/components/buttons/TouchDownPressable';
import {navigate, navigateByName, useHasRoute} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {Icon, type IconName} from '#/svg/Icon';
import {EvuzEmblem} from '#/svg/marks/EvuzEmblem';
import {colors, spacing} from '#/theme/theme';

const DRAWING_SIZE = 17;

const openAccount = () => navigateByName('Account');
const openInbox = () => navigate({routeName: 'Inbox'});

type HeaderBadgeProps = {label: string; onPress: () => void; children: ReactNode};

/** A round button in the header. */
function HeaderBadge({label, onPress, children}: HeaderBadgeProps) {
  return (
    <TouchDownPressable accessibilityLabel={label} onPress={onPress} style={styles.target}>
      <View style={styles.badge}>{children}</View>
    </TouchDownPressable>
  );
}

/** Tells of news, and whether a payment is among them. */
export function HomeScreenBellIcon() {
  const icon = useSelector(({bootstrap: {payload}}: RootState): IconName => {
    if (!payload?.hasInboxNotifications) {
      return 'bell';
    }
    return payload.paymentWarning ? 'bell-alert' : 'bell-unread';
  });
  return (
    <HeaderBadge
      label={translate(icon === 'bell' ? 'payment_notifications' : 'bell_with_news')}
      onPress={openInbox}
    >
      <Icon color={colors.surface} name={icon} size={DRAWING_SIZE} />
    </HeaderBadge>
  );
}

/** The way to the person's membership, for those who have one. */
export function MembershipBadge() {
  const status = useSelector(({bootstrap}: RootState) => bootstrap.payload?.userStatus);
  const hasAccount = useHasRoute('Account');
  if (status === 'VIP') {
    return <VipBadgeWithText isTransparent onPress={hasAccount ? openAccount : undefined} />;
  }
  if (status !== 'VIP_PLUS') {
    return null;
  }
  return hasAccount ? (
    <HeaderBadge label={translate('vip_plus')} onPress={openAccount}>
      <EvuzEmblem color={colors.surface} size={DRAWING_SIZE} />
    </HeaderBadge>
  ) : (
    <VipPlusBadgeStandalone />
  );
}

const styles = StyleSheet.create({
  // Wider than what is seen, so that a finger finds it.
  target: {width: 44, height: 44, marginRight: -7, alignItems: 'center', justifyContent: 'center'},
  badge: {
    width: 30,
    height: 30,
    borderRadius: spacing.spacing2x,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
});
