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

/** The badge of a bare type, which may be any text. Draws nothing when the app has none for it. */
export function getDisplayBadge(type?: string | null): ReactElement | null {
  return type === 'VIP_PLUS_WITH_ICON' ? <VipPlusBadgeWithText /> : getKnownBadge(type);
}

/** The badge for a record. If the app doesn't know its type, the record says how to draw it. */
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
