/*
 * Gives BaseBadge the translated zero-APR text and nothing else.
 */
import {translate} from '#/localisation/i18n';
import {BaseBadge} from './BaseBadge';

export function VipBadgeZeroApr() {
  return <BaseBadge text={translate('vip_zero_apr_badge')} />;
}
