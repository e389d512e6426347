import {useSelector} from 'react-redux';
import {VipBadgeWithText} from '#/components/badges/vipBadges';
import {HEADER_ICON_SIZE, HeaderBadge} from '#/components/headers/HeaderBadge';
import {ActionComponent} from '#/components/serverActions';
import {navigate, navigateByName} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {getHasReferrals} from '#/features/referrals/selectors';
import {translate} from '#/localisation/i18n';
import {isExperimentOn} from '#/session/experiments';
import {Icon, type IconName} from '#/svg/Icon';
import {EvuzEmblem} from '#/svg/marks/EvuzEmblem';
import {colors} from '#/theme/theme';

const openAccount = () => navigateByName('Account');
const openInbox = () => navigate({routeName: 'Inbox'});

/** Opens the inbox. The icon shows whether there are unread notifications or a payment warning. */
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
      <Icon color={colors.surface} name={icon} size={HEADER_ICON_SIZE} />
    </HeaderBadge>
  );
}

const getIsReferralBadgeShown = (state: RootState) =>
  getHasReferrals(state) && isExperimentOn(state, 'homescreen_referrals');

/** Opens the referral programme. */
export function ReferralBadge() {
  const isShown = useSelector(getIsReferralBadgeShown);
  return isShown ? (
    <ActionComponent
      action={{type: 'GO_TO_REFERRALS'}}
      analyticsEventName="REFERRAL_HOME_GIFT_ENTRY_POINT_CLICK"
    >
      {onPress => (
        <HeaderBadge label={translate('referral_screen_header')} onPress={onPress}>
          <Icon color={colors.surface} name="gift" size={HEADER_ICON_SIZE} />
        </HeaderBadge>
      )}
    </ActionComponent>
  ) : null;
}

/** The badge of the user's membership, if they have one. Opens the account. */
export function MembershipBadge() {
  const status = useSelector(({bootstrap}: RootState) => bootstrap.payload?.userStatus);
  if (status === 'VIP') {
    return <VipBadgeWithText isTransparent onPress={openAccount} />;
  }
  return status === 'VIP_PLUS' ? (
    <HeaderBadge label={translate('vip_plus')} onPress={openAccount}>
      <EvuzEmblem color={colors.surface} size={HEADER_ICON_SIZE} />
    </HeaderBadge>
  ) : null;
}
