import {GradientBadge, type GradientBadgeProps} from './GradientBadge';

/** The blue mark of what ZUZ Evuz subscribers get. It keeps its blue, whatever it lies on. */
export function BasePlusBadge(props: GradientBadgeProps) {
  return <GradientBadge look="vipPlus" {...props} isTransparent={false} />;
}
