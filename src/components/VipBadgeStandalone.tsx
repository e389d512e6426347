/*
 * Renders BaseBadge without props, leaving its defaults in force.
 */
import {BaseBadge} from './BaseBadge';

export function VipBadgeStandalone() {
  return <BaseBadge />;
}
