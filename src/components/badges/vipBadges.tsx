import {translate} from '#/localisation/i18n';
import {CornerBadge} from './CornerBadge';
import {GradientBadge, type GradientBadgeProps} from './GradientBadge';

type BadgeWithTextProps = Pick<GradientBadgeProps, 'isTransparent' | 'onPress'>;

/** The gold badge on benefits for VIP members. */
function BaseBadge(props: GradientBadgeProps) {
  return <GradientBadge look="vip" {...props} />;
}

export function VipBadgeStandalone() {
  return <BaseBadge />;
}

export function DefaultVipBadgeStandalone() {
  return (
    <CornerBadge>
      <VipBadgeStandalone />
    </CornerBadge>
  );
}

export function VipBadgeWithText(props: BadgeWithTextProps) {
  return <BaseBadge text={translate('vip_text_badge')} {...props} />;
}

export function VipBadgeZeroApr() {
  return <BaseBadge text={translate('vip_zero_apr_badge')} />;
}

/**
 * The blue badge on benefits for ZUZ Evuz subscribers. Ignores `isTransparent`, so it is blue on any
 * background.
 */
function BasePlusBadge(props: GradientBadgeProps) {
  return <GradientBadge look="vipPlus" {...props} isTransparent={false} />;
}

export function VipPlusBadgeStandalone() {
  return <BasePlusBadge />;
}

export function DefaultVipPlusBadgeStandalone() {
  return (
    <CornerBadge>
      <VipPlusBadgeStandalone />
    </CornerBadge>
  );
}

export function VipPlusBadgeWithText(props: BadgeWithTextProps) {
  return <BasePlusBadge text={translate('vip_plus_text_badge')} {...props} />;
}

export function VipPlusBadgeZeroApr() {
  return <BasePlusBadge text={translate('vip_zero_apr_badge')} />;
}

export {VipPlusBadgeZeroApr as VipPlusZeroAprBadge};
