/*
 * Gives BasePlusBadge its own translated text and forwards the optional transparency and press
 * handler.
 */
import {translate} from '#/localisation/i18n';
import {BasePlusBadge} from './BasePlusBadge';

type VipPlusBadgeWithTextProps = {isTransparent?: boolean; onPress?: () => void};

export function VipPlusBadgeWithText(props: VipPlusBadgeWithTextProps) {
  return <BasePlusBadge text={translate('vip_plus_text_badge')} {...props} />;
}
