import {GradientBadge, type GradientBadgeProps} from './GradientBadge';

/** The blue mark of what ZUZ Evuz subscribers get. */
export function BasePlusBadge(props: GradientBadgeProps) {
  return <GradientBadge look="vipPlus" {...props} />;
}
