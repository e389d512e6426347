/*
 * Puts VipPlusBadgeStandalone inside CornerBadge, taking no props of its own.
 */
import {CornerBadge} from './CornerBadge';
import {VipPlusBadgeStandalone} from './VipPlusBadgeStandalone';

export function DefaultVipPlusBadgeStandalone() {
  return (
    <CornerBadge>
      <VipPlusBadgeStandalone />
    </CornerBadge>
  );
}
