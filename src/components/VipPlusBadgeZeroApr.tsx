/*
 * Gives BasePlusBadge the same translation key as VipBadgeZeroApr uses.
 */
import {translate} from '#/localisation/i18n';
import {BasePlusBadge} from './BasePlusBadge';

export function VipPlusBadgeZeroApr() {
  return <BasePlusBadge text={translate('vip_zero_apr_badge')} />;
}
