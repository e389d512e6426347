/*
 * Renders BasePlusBadge without props, leaving its defaults in force.
 */
import {BasePlusBadge} from './BasePlusBadge';

export function VipPlusBadgeStandalone() {
  return <BasePlusBadge />;
}
