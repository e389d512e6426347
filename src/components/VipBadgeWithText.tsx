/*
 * Gives BaseBadge a translated text and forwards the optional transparency and press handler.
 */
import {translate} from '#/localisation/i18n';
import {BaseBadge} from './BaseBadge';

type VipBadgeWithTextProps = {isTransparent?: boolean; onPress?: () => void};

export function VipBadgeWithText(props: VipBadgeWithTextProps) {
  return <BaseBadge text={translate('vip_text_badge')} {...props} />;
}
