/*
 * Renders VipPlusBadgeZeroApr unchanged under a second name.
 */
import {VipPlusBadgeZeroApr} from './VipPlusBadgeZeroApr';

export function VipPlusZeroAprBadge() {
  return <VipPlusBadgeZeroApr />;
}
