import type {ReactElement} from 'react';
import type {BadgeV2} from '#/api/types/badge';
import {translate} from '#/localisation/i18n';
import {DefaultBadge} from './DefaultBadge';
import {TagDollarBadge, TagDollarBadgeV2} from './TagDollarBadge';
import {
  DefaultVipBadgeStandalone,
  DefaultVipPlusBadgeStandalone,
  VipBadgeWithText,
  VipBadgeZeroApr,
  VipPlusBadgeWithText,
  VipPlusZeroAprBadge,
} from './vipBadges';

/** Returns the badge for a type from the back end, or null if the app has no badge for it. */
export function getDisplayBadge(type?: string | null): ReactElement | null {
  return type === 'VIP_PLUS_WITH_ICON' ? <VipPlusBadgeWithText /> : getKnownBadge(type);
}

/**
 * Returns the badge that the back end describes. If the app has no badge for its type, the badge shows the
 * text and colours from the back end.
 */
export function getBadgeV2(badge: BadgeV2): ReactElement {
  return getKnownBadge(badge.type) ?? <DefaultBadge badge={badge} />;
}

function getKnownBadge(type?: string | null): ReactElement | null {
  switch (type) {
    case 'VIP':
      return <DefaultVipBadgeStandalone />;
    case 'VIP_PLUS':
      return <DefaultVipPlusBadgeStandalone />;
    case 'VIP_WITH_ICON':
      return <VipBadgeWithText />;
    case 'VIP_ZERO_APR':
      return <VipBadgeZeroApr />;
    case 'VIP_PLUS_ZERO_APR':
      return <VipPlusZeroAprBadge />;
    default:
      return null;
  }
}

export function getZeroAprBadge(isMarketplace?: boolean): ReactElement {
  return <TagDollarBadge isMarketplace={isMarketplace} text={translate('vip_zero_apr_badge')} />;
}

export function getMarketPlaceZeroAprBadge(): ReactElement {
  return <TagDollarBadgeV2 text={translate('vip_zero_apr_badge')} />;
}
