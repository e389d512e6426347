import {GradientBadge, type GradientBadgeProps} from './GradientBadge';

/** The gold mark of what VIP members get. */
export function BaseBadge(props: GradientBadgeProps) {
  return <GradientBadge look="vip" {...props} />;
}
