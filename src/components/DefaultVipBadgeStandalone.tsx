/*
 * Puts VipBadgeStandalone inside CornerBadge and takes no props itself.
 */
import {CornerBadge} from './CornerBadge';
import {VipBadgeStandalone} from './VipBadgeStandalone';

export function DefaultVipBadgeStandalone() {
  return (
    <CornerBadge>
      <VipBadgeStandalone />
    </CornerBadge>
  );
}
